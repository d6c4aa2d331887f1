/*
 * Draws the app's picture tables and its icon font as grids of named tiles. Tiles lays out the
 * names and leaves the drawing to a callback, which Pictures fills with an Image and the glyph
 * section with an IconFont. The picture modules are imported as whole namespaces, so a new table
 * exported there appears as a new state without a change here.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconGlyphMap, type IconName } from '#/theme/icons';
import * as live from '#/theme/pictures';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import * as uncalled from '#/uncalled/theme/pictures';
import type { Section } from '../Section';

/** Each member of a table, drawn above its name. */
const Tiles = <Name extends string>({ names, draw }: { names: Name[]; draw: (name: Name) => ReactNode }) => (
  <View style={styles.tiles}>
    {names.map((name) => (
      <View key={name} style={styles.tile}>
        <View style={styles.stage}>{draw(name)}</View>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
    ))}
  </View>
);

const Pictures = ({ group }: { group: Record<string, number> }) => (
  <Tiles
    names={Object.keys(group)}
    draw={(name) => <Image source={group[name]} resizeMode="contain" style={styles.picture} />}
  />
);

const glyphNames = Object.keys(IconGlyphMap) as IconName[];

/**
 * Each export of the module becomes one state under its export name. An export that is not a table
 * from names to image numbers would be taken for one as well, so those modules must hold nothing
 * else at runtime.
 */
const sectionOf = (title: string, groups: Record<string, Record<string, number>>): Section => ({
  title,
  states: Object.fromEntries(
    Object.entries(groups).map(([name, group]) => [name, <Pictures key={name} group={group} />]),
  ),
});

export const pictures = sectionOf('图片', live);
export const uncalledPictures = sectionOf('尚未使用的图片', uncalled);

export const glyphs: Section = {
  title: '图标字体',
  states: { anticon: <Tiles names={glyphNames} draw={(name) => <IconFont name={name} size={28} color="#2A2A2B" />} /> },
};

/**
 * Declared last, yet usable above, because the components read it when they render and not while
 * the module loads. A width of 20% puts five tiles in a row, and two name lines of 12 fit into the
 * height of 26.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: 6 },
  tile: { width: '20%', padding: 4 },
  // Grey, so that white pictures show too.
  stage: { height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 6, backgroundColor: '#C8CCD3' },
  picture: { width: '80%', height: 44 },
  name: { height: 26, marginTop: 2, fontSize: 9, lineHeight: 12, textAlign: 'center', color: '#7B7F87' },
});
