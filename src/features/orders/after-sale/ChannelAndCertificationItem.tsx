import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { ExplainedBlock } from './ExplainedBlock';

type Props = {
  look: 'brand' | 'channel' | 'certification';
  name: string;
  describe?: string | undefined;
  /** Leads to more about it. */
  onPress?: (() => void) | undefined;
};

/** A label of a product, or the channel that it comes through. */
export const ChannelAndCertificationItem = ({ look, name, describe = '', onPress }: Props) => (
  <ExplainedBlock look={look} tagText={name} title={name}>
    {describe}
    {onPress ? (
      <Text accessibilityRole="link" onPress={onPress} style={{ color: TextColor.TEXT_CLICK }}>
        {describe ? '  ' : null}查看详情
        <IconFont name="arrow-right" size={getRealSize(22)} color={TextColor.TEXT_CLICK} />
      </Text>
    ) : null}
  </ExplainedBlock>
);
