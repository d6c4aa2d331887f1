/*
 * Gives names to ready-made empty-state pictures and builds one animation. The animation is an
 * object with a format, a list of frames and a frame time, where the other entries are the
 * imported pictures themselves.
 */
import { noAddress, noParts, noPosition, nothingFollowed, nothingFound, waiting } from '../emptyStates.mjs';

/**
 * Sets both the number of frames and the step between them: waiting gets 0, 1/12 and so on up to
 * 11/12, never 1. With a frameTime of 80 a full round takes 960, so a higher count also makes it
 * longer.
 */
const FRAMES = 12;

export const EmptyImage = {
  addressListEmpty: noAddress,
  partsEmpty: noParts,
  queltoError: nothingFound,
  queltoLoading: {
    format: 'gif',
    frames: Array.from({ length: FRAMES }, (_, i) => waiting(i / FRAMES)),
    frameTime: 80,
  },
  queltoFollow: nothingFollowed,
  queltoLocationError: noPosition,
};
