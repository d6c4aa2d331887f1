/*
 * Shows the upload tile in a working row and in fixed states. In the row, picked pictures join the
 * list as `uploading`, and a tile's callback later turns its entry into `success` or removes it.
 * The list lives in `Pictures`, and the tiles refer to its entries by index.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { MediaBrowser } from '#/core/host/MediaBrowser';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { UploadPartPicComponent } from '#/ui/pictures/UploadPartPicComponent';
import { phonePictures } from '../../host/phonePictures';
import { Padded } from '../Padded';
import type { Section } from '../Section';

type Picture = { id: number; uri: string; status: string };

const MAX = 9;
/**
 * Shared by all rows and never lowered, so an id isn't used again after its picture is deleted or
 * its row is mounted anew.
 */
let newest = 0;

/** A row of pictures as a screen keeps it. */
const Pictures = () => {
  const [pictures, setPictures] = useState<Picture[]>([]);
  const add = async () => {
    // Asks for the room left when the button was pressed: with 7 pictures in the row, 2 more.
    const picked = await MediaBrowser.startCamera(false, MAX - pictures.length, 0);
    const added = picked.map(({ uri }) => {
      newest += 1;
      return { id: newest, uri, status: 'uploading' };
    });
    // Appends to the list as it is now, since tiles may have changed it while the camera or picker
    // was open.
    setPictures((current) => [...current, ...added]);
  };
  const keep = (uri: string, place: number) =>
    setPictures((current) =>
      current.map((picture, index) => (index === place ? { ...picture, uri, status: 'success' } : picture)),
    );
  return (
    <Padded>
      <View testID="pictures" style={styles.pictures}>
        {pictures.map(({ id, uri, status }, index) => (
          <UploadPartPicComponent
            key={id}
            index={index}
            imageSource={uri}
            status={status}
            type="OLD_PART_PICTURE"
            images={pictures.map((picture) => picture.uri)}
            uploadCb={keep}
            deleteCb={(place) => setPictures((current) => current.filter((_, other) => other !== place))}
            imageStyle={styles.small}
          />
        ))}
      </View>
      <ZuButton type="lightGray" text="添加图片" disabled={pictures.length >= MAX} onPress={add} />
    </Padded>
  );
};

const [first = ''] = phonePictures();

export const uploads: Section = {
  title: 'UploadPartPicComponent',
  states: {
    上传: <Pictures />,
    已上传: (
      <Padded>
        <UploadPartPicComponent imageSource={first} status="success" type="PART_NUM_PICTURE" images={[first]} />
      </Padded>
    ),
    只读: (
      <Padded>
        <UploadPartPicComponent readOnly imageSource={first} type="" images={[first]} />
      </Padded>
    ),
    没有图片: <UploadPartPicComponent />,
  },
};

/**
 * Stands below its use because `Pictures` reads it only when rendered. An element in `uploads`
 * that read it directly would fail while the module loads.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(20), paddingBottom: getRealSize(24) },
  small: { width: getRealSize(126), height: getRealSize(126) },
});
