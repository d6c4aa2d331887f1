import { useState } from 'react';
import { addressOf, phonePictures } from '../../host/phonePictures';
import { Sheet } from './Sheet';

type Picked = { address: string; isVideo: boolean };
type Props = { max: number; withVideo?: boolean; onDone: (picked: Picked[]) => void; onRefuse: () => void };

/** The phone's album: pictures to choose, and files of this computer to add. */
export const Album = ({ max, withVideo = false, onDone, onRefuse }: Props) => {
  const [files, setFiles] = useState<Picked[]>(() => phonePictures().map((address) => ({ address, isVideo: false })));
  const [picked, setPicked] = useState<Picked[]>([]);

  const toggle = (file: Picked) => {
    if (picked.includes(file)) setPicked(picked.filter((other) => other !== file));
    else if (picked.length < max) setPicked([...picked, file]);
  };
  const add = (added: FileList | null) => {
    const more = [...(added ?? [])].map((file) => ({
      address: addressOf(file),
      isVideo: file.type.startsWith('video/'),
    }));
    setFiles([...more, ...files]);
    setPicked([...picked, ...more].slice(0, max));
  };

  return (
    <Sheet title={`选择图片（最多 ${max} 张）`} onRefuse={() => onDone([])}>
      <div className="album">
        {files.map((file) => (
          <button
            key={file.address}
            type="button"
            aria-pressed={picked.includes(file)}
            aria-label={file.address.split('/').at(-1)}
            onClick={() => toggle(file)}
          >
            {file.isVideo ? <video src={file.address} muted /> : <img src={file.address} alt="" />}
            {picked.includes(file) && <span>{picked.indexOf(file) + 1}</span>}
          </button>
        ))}
      </div>
      <footer>
        <label>
          本机文件
          <input
            type="file"
            multiple
            accept={withVideo ? 'image/*,video/*' : 'image/*'}
            onChange={({ target }) => add(target.files)}
          />
        </label>
        <button type="button" onClick={onRefuse}>
          拒绝
        </button>
        <button type="button" className="main" onClick={() => onDone(picked)}>
          确定（{picked.length}）
        </button>
      </footer>
    </Sheet>
  );
};
