/*
 * Collects the four pictures of a certification and hands their keys, with the company read from
 * the licence, to the commit page. Adding to a slot notes its name and opens a sheet; the source
 * chosen there asks for its permission and then goes to usePhotos, which uploads the picture. Once
 * every slot has a key the button is enabled. Going on saves a draft first, and the turns counted
 * before and after that wait tell whether the pictures are still the same.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import type { PictureSource } from '#/core/device/pickPicture';
import { getRealSize } from '#/core/device/size';
import { paramsOf, type Read, text } from '#/core/format/readers';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { ExtraRouteNames } from '#/core/navigation/routeNames';
import { useArrival } from '#/core/page/useArrival';
import { certificationSteps, HeaderStepBar } from '#/features/qualification/HeaderStepBar';
import { PictureNotes } from '#/features/qualification/PictureNotes';
import { pictureSections, type SlotName } from '#/features/qualification/slots';
import { CertificateStatus, saveQualificationDraftInfo } from '#/services/agreementService';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { useVisible } from '#/ui/dialogs/useVisible';
import { BottomBar } from '#/ui/page/BottomBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { PhotoSlot } from './PhotoSlot';
import { usePhotos } from './usePhotos';

const readParams = paramsOf({ statusVal: text });

declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    Qualification: Read<typeof readParams>;
  }
}

/**
 * The sheet's options and the look-up in `choose` both go by position in this array: 0 asks for
 * the camera and 1 for the album.
 */
const sources: { text: string; source: PictureSource; ask: typeof NativeUtil.checkCameraAuthor }[] = [
  { text: '拍照', source: 'camera', ask: NativeUtil.checkCameraAuthor },
  { text: '相册', source: 'library', ask: NativeUtil.checkPhotoAuthor },
];

/**
 * An empty remark drops only the line with the reason; the refusal itself is still told.
 */
const Refusal = ({ remark }: { remark: string }) => (
  <View style={styles.refusal}>
    <IconFont name="clear" size={getRealSize(36)} color={TextColor.TITLE_WHITE} />
    <View style={styles.refusalTexts}>
      <Text style={styles.refusalText}>审核不通过！</Text>
      {remark ? <Text style={styles.refusalText}>{`原因：${remark}`}</Text> : null}
    </View>
  </View>
);

/** The first step of a garage's certification: what it looks like, and its licence. */
export const QualificationScreen = ({ navigation }: ScreenProps) => {
  const { statusVal } = readParams(navigation.state.params);
  const { photoOf, companyInfo, auditRemark, pick, remove, countTurns } = usePhotos();
  // The slot the sheet is open for. `add` sets it before showing the sheet, so the starting value
  // is only a placeholder.
  const [asked, setAsked] = useState<SlotName>('shopFacade');
  const [isSourceAsked, sheet] = useVisible();
  const arrive = useArrival();

  const keys = {
    shopFacade: photoOf('shopFacade').key,
    workplace1: photoOf('workplace1').key,
    workplace2: photoOf('workplace2').key,
    businessLicenseCertificate: photoOf('businessLicenseCertificate').key,
  };
  // A picture still uploading, or one that failed, has a uri but the key ''. With three slots
  // stored and the licence on its way, this is false.
  const isComplete = Object.values(keys).every(Boolean);

  const { submit: goOn } = useSubmit(async () => {
    const { companyName = '', businessLicenseName = '', businessAddress = '' } = companyInfo ?? {};
    const { legalPerson = '', regCode = '' } = companyInfo ?? {};
    const draft = { ...keys, companyName, businessLicenseName, businessAddress, legalPerson, regCode };
    // Each pick and each removal adds one to its slot's count, and this is their sum. With two
    // slots picked once it is 2; a removal during the save makes it 3, the comparison below fails,
    // and the outdated `keys` of this render go nowhere.
    const turn = countTurns();
    // The draft is only for a later day: the next step has what it needs.
    await saveQualificationDraftInfo(draft).catch((failure) => Logger.warn('保存认证草稿失败', failure));
    // Somebody has changed the pictures meanwhile: these are not what is on the screen any more.
    if (countTurns() !== turn) return false;
    // companyInfo is added only if there is one. Without it, the next page tells the user to
    // upload the licence again.
    return arrive(ExtraRouteNames.QualificationCommit, {
      certificationInfo: { ...draft, ...(companyInfo && { companyInfo }) },
    });
  });

  const add = (name: SlotName) => {
    setAsked(name);
    sheet.show();
  };
  const choose = (position: number) => {
    // A position outside the list gives undefined, and then nothing is asked or picked.
    const chosen = sources[position];
    chosen?.ask((isAllowed) => {
      // A refused permission leaves the slot as it was, since its turn begins only in `pick`.
      if (isAllowed) pick(asked, chosen.source);
    });
  };

  // The refusal shows by the status the opener passed, but its reason comes with the draft, so the
  // reason may appear later than the banner.
  return (
    <SafeAreaContainer>
      <ScrollView style={styles.page}>
        <HeaderStepBar stepArr={certificationSteps} stepActiveIndex={1} />
        {statusVal === CertificateStatus.UNAPPROVE ? <Refusal remark={auditRemark} /> : null}
        {pictureSections.map(({ title, slots }) => (
          <View key={title} style={styles.section}>
            <Text style={styles.title}>{title}</Text>
            {slots.map((name) => (
              <PhotoSlot key={name} name={name} photo={photoOf(name)} onAdd={add} onDelete={remove} />
            ))}
          </View>
        ))}
        <PictureNotes />
      </ScrollView>
      <BottomBar style={styles.foot}>
        <ZuButton text="下一步" disabled={!isComplete} onPress={goOn} />
      </BottomBar>
      <ActionSheet
        visible={isSourceAsked}
        options={sources.map((source) => source.text)}
        onChoose={choose}
        onClose={sheet.hide}
      />
    </SafeAreaContainer>
  );
};
QualificationScreen.navigationOptions = () => createNavigationOptions('资质认证');

const styles = StyleSheet.create({
  page: { flex: 1 },
  refusal: {
    flexDirection: 'row',
    gap: getRealSize(16),
    padding: getRealSize(24),
    backgroundColor: TextColor.RAD_LINT,
  },
  refusalTexts: { flex: 1 },
  refusalText: { fontSize: getRealSize(28), lineHeight: getRealSize(40), color: TextColor.TITLE_WHITE },
  section: { marginTop: getRealSize(20), padding: getRealSize(30), backgroundColor: ViewColor.ZU_WHITE },
  title: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  foot: { alignItems: 'center', paddingVertical: getRealSize(16) },
});
