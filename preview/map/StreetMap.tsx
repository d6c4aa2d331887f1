/*
 * Draws a map that moves by dragging or through its ref. Both ways go through `show`, which keeps
 * the region in state for drawing and in a ref for the gesture handlers. Until the loading timer
 * has run there is no region: nothing is drawn, drags are refused and `animateToRegion` does
 * nothing. The owner hears of a finished drag or a call to `animateToRegion`, but not of the first
 * region.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutChangeEvent, PanResponder, StyleSheet, View, type ViewProps } from 'react-native';
import type { Region } from 'react-native-maps';
import { draggedBy, type Seen, townAround } from './streets';

type Props = {
  ref?: Ref<{ animateToRegion: (region: Region) => void }>;
  initialRegion: Region;
  onRegionChangeComplete?: (region: Region) => void;
  style?: ViewProps['style'];
};

/** On a phone the map is there some time after its view. */
const LOADING = 400;

/**
 * The preview's map: drawn streets that can be dragged. It asks for nothing from outside. As on a phone it can't be moved
 * until it is there, and it begins at the newest `initialRegion`.
 */
const StreetMap = ({ ref, initialRegion, onRegionChangeComplete, style }: Props) => {
  const [region, setRegion] = useState<Region>();
  const [size, setSize] = useState({ width: 0, height: 0 });
  const shown = useRef<Region>(undefined);
  const begun = useRef(initialRegion);
  // The gesture handlers are made once, so they reach the newest callback through this ref.
  const tell = useRef(onRegionChangeComplete);
  useEffect(() => {
    tell.current = onRegionChangeComplete;
  });

  const show = (next: Region) => {
    shown.current = next;
    setRegion(next);
  };
  const begin = useEffectEvent(() => show(initialRegion));
  useEffect(() => {
    const timer = setTimeout(() => begin(), LOADING);
    return () => clearTimeout(timer);
  }, []);

  // Made on the first render only, so a render in the middle of a drag doesn't replace the
  // responder. Its handlers may keep that render's `show`, which touches just a ref and a state
  // setter.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => shown.current !== undefined,
      onPanResponderGrant: () => {
        if (shown.current) begun.current = shown.current;
      },
      // `dx` and `dy` count from the start of the drag, so each move is reckoned from `begun`.
      // Reckoned from the last region shown, moves of 10 and then 20 pixels would add up to 30.
      onPanResponderMove: (_event, { dx, dy }) => show({ ...begun.current, ...draggedBy(begun.current, dx, dy) }),
      onPanResponderRelease: () => shown.current && tell.current?.(shown.current),
    }),
  );
  useImperativeHandle(ref, () => ({
    animateToRegion: (next: Region) => {
      if (!shown.current) return;
      show(next);
      tell.current?.(next);
    },
  }));

  return (
    <View
      testID="map"
      aria-label="地图"
      style={[style, styles.map]}
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) => setSize(layout)}
      {...responder.panHandlers}
    >
      {region ? <Streets {...region} {...size} /> : null}
    </View>
  );
};

const Streets = (seen: Seen) => {
  const { blocks, lanes, roads } = townAround(seen);
  // Later shapes cover earlier ones: ground, side streets, main roads, then names.
  return (
    <svg width="100%" height="100%" aria-hidden="true" style={{ display: 'block' }}>
      {blocks.map(({ key, color, ...block }) => (
        <rect key={key} {...block} fill={color} />
      ))}
      {lanes.map(({ key, ...at }) => (
        <Line key={key} {...at} color="#fff" width={4} />
      ))}
      {roads.map(({ key, name, ...at }) => (
        <Line key={key} {...at} color="#fbd987" width={12} />
      ))}
      {roads.map(({ key, name, ...at }) =>
        'x' in at ? (
          <text key={key} fontSize="11" fill="#7a6a45" transform={`translate(${at.x + 4} 60) rotate(90)`}>
            {name}
          </text>
        ) : (
          <text key={key} x="24" y={at.y + 4} fontSize="11" fill="#7a6a45">
            {name}
          </text>
        ),
      )}
    </svg>
  );
};

/**
 * With only `x` the line runs from top to bottom, with only `y` from left to right. A coordinate
 * of 0 still counts as given.
 */
const Line = ({ x, y, color, width }: { x?: number; y?: number; color: string; width: number }) => (
  <line x1={x ?? 0} x2={x ?? '100%'} y1={y ?? 0} y2={y ?? '100%'} stroke={color} strokeWidth={width} />
);

const styles = StyleSheet.create({ map: { overflow: 'hidden' } });

// biome-ignore lint/style/noDefaultExport: it stands in for a package that exports its map so
export default StreetMap;
