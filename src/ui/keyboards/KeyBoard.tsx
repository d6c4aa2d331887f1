import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createFrameQueue } from './frameQueue';
import type { KeyboardProps } from './keyboardRegistry';

type HostCalls = {
  insertText: (tag: number, text: string) => void;
  backSpace: (tag: number) => void;
  clearAll: (tag: number) => void;
};

export type KeyboardFaceProps = {
  onKeyPress: (text: string) => void;
  onDelete: () => void;
  onClearAll: () => void;
};

type Props = KeyboardProps &
  HostCalls & {
    clearFocus: (tag: number) => void;
    onConfirm: () => void;
    KeyBoardView: ComponentType<KeyboardFaceProps>;
  };

/** Carries the key presses of a face to the input that the keyboard serves. */
export const KeyBoard = (props: Props) => {
  const { tag, insertText, backSpace, clearAll, KeyBoardView } = props;
  const [requests] = useState(createFrameQueue);
  useEffect(() => requests.flush, [requests]);

  return (
    <View style={styles.area}>
      <View style={styles.bottom}>
        <KeyBoardView
          {...props}
          onKeyPress={(text) => requests.add(() => insertText(tag, text))}
          onDelete={() => requests.add(() => backSpace(tag))}
          onClearAll={() => requests.add(() => clearAll(tag))}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: 'transparent' },
  bottom: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
});
