import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { UploadPartPicComponent } from '#/ui/pictures/UploadPartPicComponent';

export type PartPicture = {
  address: string;
  /** What it shows: a `PictureType`, or nothing that a label would say. */
  kind?: string;
};

export const picturesOf = (addresses: string[], kind = ''): PartPicture[] =>
  addresses.map((address) => ({ address, kind }));

type Props = { pictures: PartPicture[]; size?: number };

/** Pictures of a part to look at; one that is tapped fills the screen, and the others follow it. */
export const PartPictures = ({ pictures, size = getRealSize(148) }: Props) => {
  if (pictures.length === 0) return null;
  const images = pictures.map(({ address }) => address);
  return (
    <View style={styles.row}>
      {pictures.map(({ address, kind }, index) => (
        <UploadPartPicComponent
          // biome-ignore lint/suspicious/noArrayIndexKey: one picture can stand here twice
          key={`${index} ${address}`}
          readOnly
          imageSource={address}
          type={kind}
          index={index}
          images={images}
          imageStyle={{ width: size, height: size, borderRadius: getRealSize(8) }}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(12) } });
