import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PhoneMap, { type Region } from 'react-native-maps';
import { useSettled } from '#/core/async/useSettled';
import { getRealSize } from '#/core/device/size';
import { isSameLocation, type Position } from '#/features/address/position';
import { MapMarker, TIP_FROM_BOTTOM } from './MapMarker';

type Props = {
  location: Position;
  /** What stands at the pin. */
  title?: string | undefined;
  /** The user has moved the map. */
  locationChange: (centre: Position) => void;
};

/** One move of a finger reports several times. */
const SETTLED = 100;
/** Degrees from edge to edge at the level at which one reads the names of streets. */
const DEGREES = 0.008;

const regionAt = (centre: Position): Region => ({ ...centre, latitudeDelta: DEGREES, longitudeDelta: DEGREES });

/**
 * A map under a pin that stands still. Assumed: the map counts positions as the platform does, also in China, where maps
 * are shifted; a pin that stands streets away from the first place of the list would prove it wrong.
 */
export const MapView = ({ location, title, locationChange }: Props) => {
  const map = useRef<PhoneMap>(null);
  const centre = useRef(location);
  useEffect(() => {
    if (isSameLocation(location, centre.current)) return;
    centre.current = location;
    map.current?.animateToRegion(regionAt(location));
  }, [location]);

  const report = useSettled(({ latitude, longitude }: Position) => {
    centre.current = { latitude, longitude };
    if (!isSameLocation(centre.current, location)) locationChange(centre.current);
  }, SETTLED);

  return (
    <View style={styles.area}>
      <PhoneMap
        ref={map}
        initialRegion={regionAt(location)}
        onRegionChangeComplete={report}
        showsCompass
        zoomControlEnabled={false}
        toolbarEnabled={false}
        showsMyLocationButton={false}
        showsUserLocation={false}
        showsScale={false}
        style={StyleSheet.absoluteFill}
      />
      <View pointerEvents="none" style={styles.marker}>
        <MapMarker title={title} />
      </View>
    </View>
  );
};

const HEIGHT = getRealSize(650);

const styles = StyleSheet.create({
  area: { height: HEIGHT },
  // The pin's tip stands on the centre, which is the position that the map reports.
  marker: { position: 'absolute', right: 0, bottom: HEIGHT / 2 - TIP_FROM_BOTTOM, left: 0, alignItems: 'center' },
});
