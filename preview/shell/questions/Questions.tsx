import { type ReactNode, useSyncExternalStore } from 'react';
import type { MediaItem, PayRecord } from '#/core/host/modules';
import type { Question } from '../../host/createHost';
import type { DateQuestion } from '../../host/deviceModules';
import { phone } from '../../host/phone';
import { Album } from './Album';
import { DateWheel } from './DateWheel';
import { PaySheet } from './PaySheet';
import { Scanner } from './Scanner';
import { Choices, Sheet } from './Sheet';
import { Viewer } from './Viewer';
import { WhereIsIt } from './WhereIsIt';
import './questions.css';

type Panel = (args: unknown[], answer: (value?: unknown) => void) => ReactNode;

const refusal = () => new Error('用户拒绝');

const pictures = (urls: string[]) => urls.map((url): MediaItem => ({ type: 'image', url }));

const onePicture: Panel = (_args, answer) => (
  <Album
    max={1}
    onDone={(picked) =>
      answer(picked[0] ? { assets: [{ uri: picked[0].address, type: 'image/jpeg' }] } : { didCancel: true })
    }
    onRefuse={() => answer({ didCancel: true })}
  />
);

/** What a person sees of each device call, and how the answer is chosen. */
const panels: Partial<Record<string, Panel>> = {
  'ECVinScanModule.startScanVinCode': (_args, answer) => (
    <Scanner onScan={(vinCode) => answer({ vinCode, imagePath: '' })} onFail={() => answer(null)} />
  ),
  'ECVINAlertModal.show': (_args, answer) => (
    <Sheet title="VIN 码不完整" onRefuse={() => answer()} refusal="关闭">
      <p>请用完整的 VIN 码重新询价</p>
    </Sheet>
  ),
  'ECDatePicker.show': ([date], answer) => <DateWheel date={date as DateQuestion} onChoose={answer} />,
  'ECLocation.requestMapLocation': (_args, answer) => (
    <WhereIsIt onAnswer={answer} onRefuse={() => answer(refusal())} />
  ),
  'ECMapUtil.startMapNavigation': ([latitude, longitude, address], answer) => (
    <Sheet title="地图导航" onRefuse={() => answer()} refusal="关闭">
      <p>
        {String(address)}
        <small>{`${latitude}, ${longitude}`}</small>
      </p>
    </Sheet>
  ),
  'ImagePicker.launchCamera': onePicture,
  'ImagePicker.launchImageLibrary': onePicture,
  'ECMediaBrowser.startCamera': ([, max], answer) => (
    <Album
      max={Number(max)}
      onDone={(picked) => answer(picked.map(({ address }) => ({ uri: address })))}
      onRefuse={() => answer(refusal())}
    />
  ),
  'ECMediaBrowser.startCameraAndVideo': ([, max], answer) => (
    <Album
      max={Number(max)}
      withVideo
      onDone={(picked) => answer(picked.map(({ address, isVideo }) => ({ url: address, isVideo })))}
      onRefuse={() => answer(refusal())}
    />
  ),
  'ECMediaBrowser.showMedia': ([, index, media], answer) => (
    <Viewer first={Number(index)} media={media as MediaItem[]} onClose={() => answer()} />
  ),
  'VelkPay.pay': ([payment], answer) => <PaySheet payment={payment as PayRecord} onAnswer={answer} />,
  'ECImageBrowser.showImages': ([urls, index], answer) => (
    <Viewer first={Number(index)} media={pictures(urls as string[])} onClose={() => answer()} />
  ),
};

const plain =
  ({ module, method }: Question): Panel =>
  (args, answer) => (
    <Sheet title={`${module}.${method}`} onRefuse={() => answer(refusal())} refusal="拒绝">
      <p>{JSON.stringify(args)}</p>
      <Choices choices={[{ label: '成功', value: true }]} onChoose={answer} />
    </Sheet>
  );

/** The device call that waits for a person, over everything else on the phone. */
export const Questions = () => {
  const [question] = useSyncExternalStore(phone.subscribe, phone.getState).questions;
  if (!question) return null;
  const { id, module, method, args } = question;
  const panel = panels[`${module}.${method}`] ?? plain(question);
  return <div key={id}>{panel(args, (value) => phone.reply(id, value))}</div>;
};
