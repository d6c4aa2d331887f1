/*
 * Shows the list page's title with its filter mark, and the search box with keywords of different
 * lengths. Title writes the last press it heard into a Report, which makes single and repeated
 * presses tell themselves apart on screen.
 */
import { useState } from 'react';
import { NavTitleView } from '#/ui/page/NavTitleView';
import { ListSearchBox } from '#/ui/search/ListSearchBox';
import { Padded } from '../Padded';
import { Report } from '../Report';
import type { Section } from '../Section';

const Title = ({ hasSelect = false }) => {
  const [heard, setHeard] = useState('');
  return (
    <>
      <NavTitleView
        title="查看报价"
        hasSelect={hasSelect}
        onPress={() => setHeard('筛选')}
        onRepeatPress={() => setHeard('连按两次')}
      />
      <Padded>
        <Report>{heard}</Report>
      </Padded>
    </>
  );
};

/**
 * The search handlers are empty and keywords come straight from the state's props, so a search
 * leads nowhere. The longest sample has 50 characters, exactly the maxLength given here.
 */
const Box = ({ keywords = '', isChina = false }) => (
  <ListSearchBox
    keywords={keywords}
    isChina={isChina}
    maxLength={50}
    placeholder="请输入VIN码、询价单号搜索"
    onSearch={() => undefined}
    onClearSearch={() => undefined}
  />
);

export const navTitleView: Section = {
  title: 'NavTitleView',
  states: { 未筛选: <Title />, 已筛选: <Title hasSelect /> },
};

export const listSearchBox: Section = {
  title: 'ListSearchBox',
  states: {
    空: <Box />,
    太短: <Box keywords="ab" />,
    中文太短: <Box keywords="奥" isChina />,
    太长: <Box keywords={'7'.repeat(50)} />,
  },
};
