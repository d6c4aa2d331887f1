/*
 * Turns one progress value into the style of a moving dialog: at 0 it is away, at 1 it stands in
 * its place. The caller picks a motion by name, then its entry or exit, and runs the progress up
 * or down; so one function can serve both ways.
 */
import type { Animated, ViewStyle } from 'react-native';

type Progress = Animated.Value;
type Room = { width: number; height: number };
/**
 * Limited to what the native driver can animate, which `useMovement` relies on; a layout property
 * such as height would fail there.
 */
type Style = Animated.WithAnimatedObject<Pick<ViewStyle, 'opacity' | 'transform'>>;
type Motion = (progress: Progress, room: Room) => Style;

const between = (progress: Progress, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

const up: Motion = (progress, { height }) => ({ transform: [{ translateY: between(progress, height, 0) }] });
const down: Motion = (progress, { height }) => ({ transform: [{ translateY: between(progress, -height, 0) }] });
const left: Motion = (progress, { width }) => ({ transform: [{ translateX: between(progress, -width, 0) }] });
const right: Motion = (progress, { width }) => ({ transform: [{ translateX: between(progress, width, 0) }] });
const fade: Motion = (progress) => ({ opacity: progress });
/**
 * In a room 800 high it starts 200 above its place at scale 0.3, and halfway it is 100 above at
 * 0.65.
 */
const zoom: Motion = (progress, { height }) => ({
  opacity: progress,
  transform: [{ translateY: between(progress, -height / 4, 0) }, { scale: between(progress, 0.3, 1) }],
});

/** How a dialog comes, and how it goes; each named for the edge that it comes from, or for what it does. */
export const motions = {
  slideUp: { entry: up, exit: up },
  slideDown: { entry: down, exit: down },
  slideLeft: { entry: left, exit: left },
  slideRight: { entry: right, exit: right },
  fade: { entry: fade, exit: fade },
  zoom: { entry: zoom, exit: fade },
} satisfies Record<string, { entry: Motion; exit: Motion }>;

export type MotionName = keyof typeof motions;
