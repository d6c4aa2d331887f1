import { useState } from 'react';
import type { MediaItem } from '#/core/host/modules';

type Props = { media: MediaItem[]; first: number; onClose: () => void };

/** The phone's full-screen viewer. */
export const Viewer = ({ media, first, onClose }: Props) => {
  const [index, setIndex] = useState(first);
  const shown = media[index];
  return (
    <div className="viewer" role="dialog" aria-label="查看图片">
      <header>
        <button type="button" aria-label="关闭" onClick={onClose}>
          ✕
        </button>
        {index + 1} / {media.length}
      </header>
      {shown?.type === 'video' ? (
        // biome-ignore lint/a11y/useMediaCaption: the users' own recordings have none
        <video key={shown.url} src={shown.url} poster={shown.thumbUrl ?? undefined} controls />
      ) : (
        <img src={shown?.url} alt={`第 ${index + 1} 张`} />
      )}
      <footer>
        <button type="button" disabled={index === 0} onClick={() => setIndex(index - 1)}>
          上一张
        </button>
        <button type="button" disabled={index >= media.length - 1} onClick={() => setIndex(index + 1)}>
          下一张
        </button>
      </footer>
    </div>
  );
};
