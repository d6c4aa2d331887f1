/*
 * Shows a submitted certification without letting it be changed. useDraft supplies the record, its
 * status picks the label in the head, and pictureSections decides which pictures stand under which
 * title. Until there is a draft a placeholder takes the whole page, and its refresh calls `load`.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { processImageUrl } from '#/core/format/pictureUrls';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { PictureNotes } from '#/features/qualification/PictureNotes';
import { pictureSections } from '#/features/qualification/slots';
import { useDraft } from '#/features/qualification/useDraft';
import { ZuNewImagePickerCell } from '#/features/qualification/ZuNewImagePickerCell';
import { CertificateStatus } from '#/services/agreementService';
import { BubbleColor, TextColor, ViewColor } from '#/theme/palette';
import { CertificationImage } from '#/theme/pictures';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { Placeholder } from '#/ui/states/Placeholder';
import { Text } from '#/ui/text/Text';

/** A certification that was submitted, and whether it has been approved. */
export const QualificationDetailScreen = () => {
  const { shown: draft, isError, load } = useDraft();
  // The draft is tested before isError, so a draft at hand stays on the page whatever isError
  // says. Below this line it is defined, and draft[name] needs no guard.
  if (!draft) return <Placeholder isError={isError} onRefresh={load} />;
  // Any status but APPROVE reads 待审核, which fits because the hub opens this page only for
  // UNAUDITED and APPROVE. A refused certification goes to the first step instead.
  const isApproved = draft.authenticationStatus === CertificateStatus.APPROVE;
  // The picker cells serve as mere viewers: the pictures are stored already, hence the fixed
  // "success" and no deleting. The draft holds keys, which processImageUrl turns into something to
  // show.
  return (
    <SafeAreaContainer>
      <ScrollView>
        <View style={styles.head}>
          <Image source={CertificationImage.companyInfoIcon} style={styles.icon} />
          <Text style={styles.name}>公司资料</Text>
          <Text style={[styles.state, isApproved ? styles.approved : null]}>{isApproved ? '审核通过' : '待审核'}</Text>
        </View>
        {pictureSections.map(({ title, slots }) => (
          <View key={title} style={styles.section}>
            <Text style={styles.title}>{title}</Text>
            <View style={styles.pictures}>
              {slots.map((name) => (
                <ZuNewImagePickerCell
                  key={name}
                  uri={processImageUrl(draft[name])}
                  uploadStatus="success"
                  deletable={false}
                />
              ))}
            </View>
          </View>
        ))}
        <PictureNotes />
      </ScrollView>
    </SafeAreaContainer>
  );
};
QualificationDetailScreen.navigationOptions = () => createNavigationOptions('资质认证');

/**
 * `approved` sets only a colour and has to come after `state` in the style array, where the later
 * entry wins.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    height: getRealSize(110),
    paddingHorizontal: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  icon: { width: getRealSize(50), height: getRealSize(50) },
  name: { flex: 1, fontSize: getRealSize(34), fontWeight: '500', color: TextColor.MAIN_TEXT },
  state: { fontSize: getRealSize(34), fontWeight: '500', color: '#ff8f0c' },
  approved: { color: BubbleColor.BUBBLE_GREEN },
  section: { marginTop: getRealSize(20), padding: getRealSize(30), backgroundColor: ViewColor.ZU_WHITE },
  title: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  pictures: { flexDirection: 'row', gap: getRealSize(30), marginTop: getRealSize(24) },
});
