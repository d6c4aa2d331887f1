/*
 * Stands in for the native views that the app requires by name, drawn with react-native-web.
 * `requireNativeComponent` looks a name up in `views` and returns the component. The two views
 * that draw records measure their inner box on layout and report it through the same event
 * callbacks the app passes in, so that the app can make room for them.
 */
import { StyleSheet, Text, View } from 'react-native-web';
import type { HostView } from '#/core/host/views';
import type { RnWebViewProps } from '#/features/qualification/browser/RnWebView';
import type { ServiceLabelProps, SuitDetailProps } from '#/features/settlement/product/nativeViews';
import { WebFrame } from '../linked/WebView';

// The host's own views, as far as a page can tell: each draws its record and says how much room that needs.

type SizeEvent = Parameters<SuitDetailProps['onViewSizeChange']>[0];

/**
 * The outer view takes the caller's style, while the inner one is positioned absolutely and
 * measured. Its size thus depends on its content and not on the height the caller sets in
 * response, which would otherwise feed back into the measurement.
 */
const ECSuitDetailView = ({ suitDetailData, onViewSizeChange, style }: SuitDetailProps) => (
  <View style={style}>
    <View
      style={styles.kit}
      onLayout={({ nativeEvent: { layout } }) => onViewSizeChange({ nativeEvent: layout } as unknown as SizeEvent)}
    >
      <Text style={styles.title}>{suitDetailData.suiteTypeName || '套件'}</Text>
      {suitDetailData.products.map(({ partName, partCodeTrim, quantity }) => (
        <View key={partCodeTrim} style={styles.part}>
          <Text style={styles.text}>
            {partName} {partCodeTrim}
          </Text>
          <Text style={styles.text}>x{quantity}</Text>
        </View>
      ))}
    </View>
  </View>
);

type Policy = { displayName?: string; isShow?: boolean };

const ECServiceLabelView = ({ serviceLabelData, onViewHeightChange, style }: ServiceLabelProps) => {
  const { serviceLabel, freePost } = serviceLabelData;
  // A policy without `isShow` counts as hidden. With two policies of which one is shown, and free
  // post on, two labels are drawn, the free post text last.
  const shown = (serviceLabel as Policy[]).filter(({ isShow }) => isShow).map(({ displayName }) => displayName);
  return (
    <View style={style}>
      <View
        style={styles.labels}
        onLayout={({ nativeEvent: { layout } }) => onViewHeightChange({ nativeEvent: layout } as unknown as SizeEvent)}
      >
        {[...shown, ...(freePost.isFreePost ? [freePost.freePostText] : [])].map((label) => (
          <Text key={label} style={styles.label}>
            {label}
          </Text>
        ))}
      </View>
    </View>
  );
};

const RnWebView = ({ source, style }: RnWebViewProps) => <WebFrame address={source} style={style} />;

/**
 * `satisfies` makes the compiler demand an entry for each `HostView`, while the wider declared
 * type lets any string be looked up.
 */
const views: Record<string, unknown> = { ECSuitDetailView, ECServiceLabelView, RnWebView } satisfies Record<
  HostView,
  unknown
>;

export const requireNativeComponent = (name: string) => {
  const view = views[name];
  // Failing here names the absent view at once, instead of leaving React to complain about an
  // undefined component.
  if (!view) throw new Error(`The host has no view ${name}`);
  return view;
};

/**
 * `labels` is pinned left and right, so it wraps at the parent's width and only its height follows
 * the content: two rows come to 16 + 4 + 16 = 36.
 */
const styles = StyleSheet.create({
  kit: { position: 'absolute', top: 0, left: 0, width: 300, padding: 12, gap: 6 },
  title: { fontSize: 14, fontWeight: 'bold' },
  part: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  text: { flexShrink: 1, fontSize: 12, color: '#666' },
  labels: { position: 'absolute', top: 0, right: 0, left: 0, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  label: {
    fontSize: 10,
    lineHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 2,
    color: '#18a82f',
    backgroundColor: '#edf9ee',
  },
});
