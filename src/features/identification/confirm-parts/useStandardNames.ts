import { useEffect, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { Timer } from '#/core/async/Timer';
import { Logger } from '#/core/host/Logger';
import { getStandardNames, type StandardName } from '#/features/identification/standardNameService';

/** How long typing has to pause before names are suggested. */
const PAUSE = 500;

/** The catalogue's names for a text, and the text that they are for. Without a VIN there are none. */
export const useStandardNames = (vin: string | undefined, text: string) => {
  const [settledText, setSettledText] = useState(text);
  const [standardNames, setStandardNames] = useState<StandardName[]>([]);
  const [ask] = useState(() => latestOnly(getStandardNames));

  useEffect(() => {
    const timer = Timer.setTimeout(() => setSettledText(text), PAUSE);
    return () => Timer.clearTimeout(timer);
  }, [text]);

  useEffect(() => {
    const suggest = async () => {
      const answer = await ask(vin ?? '', settledText);
      if (answer !== overtaken) setStandardNames(answer.data?.partNameInfos ?? []);
    };
    if (vin && settledText) suggest().catch((reason) => Logger.warn('获取标准名称失败', reason));
    else setStandardNames([]);
    return ask.cancel;
  }, [ask, vin, settledText]);

  return { standardNames, settledText };
};
