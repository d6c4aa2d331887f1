/*
 * Collects sample states of components that fill or end a page: empty, loading, failed and filled
 * ones. `onPages` puts each state of a section in a box of fixed height, so that a component which
 * stretches to its parent has a definite height to fill. The list footers skip that step and keep
 * their own height.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { PageWrapper } from '#/ui/page/PageWrapper';
import { Placeholder } from '#/ui/states/Placeholder';
import { standIns } from '#/ui/states/standIns';
import { EmptyType, ZuEmpty } from '#/ui/states/ZuEmpty';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { Text } from '#/ui/text/Text';
import { Padded } from '../Padded';
import type { Section } from '../Section';

const HEIGHT = getRealSize(900);

const Page = ({ children }: { children: ReactNode }) => <View style={{ height: HEIGHT }}>{children}</View>;

/**
 * Keeps the names and their order and replaces only the elements, so a section can be written as
 * if its states stood alone.
 */
const onPages = (states: Section['states']) =>
  Object.fromEntries(Object.entries(states).map(([name, state]) => [name, <Page key={name}>{state}</Page>]));

export const emptyPages: Section = {
  title: 'ZuEmptyV2',
  states: onPages({
    一行: <ZuEmptyV2 emptyImgKey="partsEmpty" title="没有配件了~" />,
    '两行，可以点按': (
      <ZuEmptyV2
        emptyImgKey="addressListEmpty"
        title="暂无收货地址"
        subTitle="添加后才能下单，"
        subTouchTitle="去添加"
        subTouchTitleStyle={{ color: '#008CF5' }}
      />
    ),
    带按钮: <ZuEmptyV2 {...standIns.failed} />,
  }),
};

export const placeholders: Section = {
  title: 'Placeholder',
  states: onPages({
    加载中: <Placeholder isLoading />,
    加载失败: <Placeholder isError />,
    没有数据: <Placeholder isEmpty emptyText="您还没有订单记录～" />,
  }),
};

/**
 * The states come from the values of `EmptyType`, so a kind added there appears here by itself,
 * named after its value. Only `NO_DATA` is given a different button text.
 */
export const olderEmptyPages: Section = {
  title: 'ZuEmpty',
  states: onPages(
    Object.fromEntries(
      Object.values(EmptyType).map((kind) => [
        kind,
        <ZuEmpty key={kind} emptyType={kind} buttonText={kind === 'NO_DATA' ? '' : '去看看'} />,
      ]),
    ),
  ),
};

/**
 * Gives `PageWrapper` a `goBack` to call; it does nothing, so the sample stays in place.
 */
const navigation = { goBack: () => {} };

export const pageWrapper: Section = {
  title: 'PageWrapper',
  states: onPages({
    加载中: <PageWrapper title="开票规则" navigation={navigation} isLoading />,
    加载失败: <PageWrapper title="开票规则" navigation={navigation} isError />,
    有内容: (
      <PageWrapper title="开票规则" navigation={navigation}>
        <Padded>
          <Text>商家开具增值税发票</Text>
        </Padded>
      </PageWrapper>
    ),
  }),
};

export const listFooters: Section = {
  title: 'ZuUpLoading',
  states: { 加载中: <ZuUpLoading />, 到底了: <ZuUpLoading hasMoreData={false} /> },
};
