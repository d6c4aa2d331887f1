/*
 * Shows three search controls: the plain bar, the search header with its optional icons, and the
 * modal that looks up a record by name. Small components hold the text, the press count or the
 * chosen manager, since the controls report changes through callbacks. The modal searches a fixed
 * list in memory, so no request is sent.
 */
import { useState } from 'react';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Search } from '#/ui/search/Search';
import { SearchModal } from '#/ui/search/SearchModal';
import { SimpleSearchBar } from '#/ui/search/SimpleSearchBar';
import { CommonImage } from '#/uncalled/theme/pictures';
import { Padded } from '../Padded';
import { Report } from '../Report';
import type { Section } from '../Section';

const Simple = ({ start = '' }) => {
  const [text, setText] = useState(start);
  return <SimpleSearchBar placeholder="输入VIN码后4位/单号后4位搜索" value={text} onChangeText={setText} />;
};

/**
 * An input that cannot be edited can still act as a button, and the counter shows that its presses
 * arrive.
 */
const ReadOnly = () => {
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Search editable={false} placeholder="搜索城市" onPress={() => setPresses(presses + 1)} />
      <Padded>
        <Report>{`按了 ${presses} 次`}</Report>
      </Padded>
    </>
  );
};

/**
 * Two managers share a name and differ in id and phone, one name is long, and one phone is null,
 * so the result rows meet these cases.
 */
const managers = [
  { customerManagerId: '1', customerManagerName: '王建国', cellphone: '138****8000' },
  { customerManagerId: '2', customerManagerName: '王建国', cellphone: '139****2211' },
  { customerManagerId: '3', customerManagerName: '欧阳建军（华东大区重点客户部）', cellphone: '186****0417' },
  { customerManagerId: '4', customerManagerName: '李建', cellphone: null },
];

/**
 * An empty text is contained in each name and finds all four managers; 王 finds two and 李 finds
 * one. The input check lets any text through. The function is async so that the modal gets a
 * promise, as it would from a server.
 */
const ManagerSearch = () => {
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState('选择客户经理');
  return (
    <Padded>
      <ZuButton type="lightGray" text={chosen} onPress={() => setOpen(true)} />
      <SearchModal
        label="客户经理"
        placeholder="输入姓名搜索，如：建"
        visible={isOpen}
        leftItemLabel="customerManagerName"
        rightItemLabel="cellphone"
        addonAfterType="clear"
        checkSearchInput={() => true}
        onSearch={async (text) => managers.filter(({ customerManagerName }) => customerManagerName.includes(text))}
        onRequestClose={() => setOpen(false)}
        onPressItem={({ customerManagerName }) => {
          // Just the name is kept, so the two managers of the same name leave the same text on the
          // button.
          setChosen(customerManagerName);
          setOpen(false);
        }}
      />
    </Padded>
  );
};

export const searchModal: Section = { title: 'SearchModal', states: { 按姓名搜索: <ManagerSearch /> } };

export const simpleSearchBar: Section = {
  title: 'SimpleSearchBar',
  states: {
    空: <Simple />,
    有文字: <Simple start="LFV3A23C0K3012345" />,
    文字很长: <Simple start={'前保险杠'.repeat(9)} />,
  },
};

export const search: Section = {
  title: 'Search',
  states: {
    空: <Search placeholder="请输入维修厂名称" />,
    带返回和搜索: <Search goBackShow rightSectionShow placeholder="搜索地点" />,
    右侧搜索图标: <Search rightSearchIconShow leftSearchIconShow={false} placeholder="搜索供应商" />,
    右侧图片: <Search rightSectionShow rightSectionType="icon" rightSectionIcon={CommonImage.cartIcon} />,
    只读: <ReadOnly />,
  },
};
