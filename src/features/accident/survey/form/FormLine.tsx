import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { FIELD_HEIGHT } from './FieldBox';
import { RequiredLabel } from './RequiredLabel';

type Props = {
  label: string;
  required?: boolean;
  /** Of several lines, the first of which stands beside the label. */
  isTall?: boolean;
  children: ReactNode;
};

export const LABEL_WIDTH = getRealSize(192);

/** A line of a surveyor's form: all their fields begin at the same place. */
export const FormLine = ({ label, required = true, isTall = false, children }: Props) => (
  <View style={[styles.line, isTall ? styles.tall : null]}>
    <RequiredLabel label={label} required={required} style={[styles.label, isTall ? styles.first : null]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: FIELD_HEIGHT, marginTop: getRealSize(20) },
  tall: { alignItems: 'flex-start' },
  label: { width: LABEL_WIDTH },
  first: { marginTop: getRealSize(14) },
});
