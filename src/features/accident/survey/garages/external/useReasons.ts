import { useEffect, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { dataOf } from '#/core/http/answerOf';
import { handleHttpError } from '#/core/http/handleHttpError';
import { useWaiting } from '#/core/page/useWaiting';
import { getOptionConfig } from '#/features/accident/survey/surveyService';
import { useVisible } from '#/ui/dialogs/useVisible';

const TYPE = 'EXTERNAL_REPAIR_REASONS_TYPE';

/** Why a car goes to a garage outside the platform: what there is to choose from, and when it is asked. */
export const useReasons = () => {
  const [reasons, setReasons] = useState<string[]>([]);
  const [isAsked, sheet] = useVisible();
  const wait = useWaiting();

  const load = async () => {
    const { optionConfigList } = dataOf(await getOptionConfig(TYPE));
    setReasons(optionConfigList.map(({ optionName }) => optionName));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once as the page opens
  useEffect(() => {
    load().catch(reportBug);
  }, []);

  return {
    reasons,
    isAsked,
    close: sheet.hide,
    ask: () => {
      if (reasons.length > 0) sheet.show();
      else wait(load).then(sheet.show, (failure) => handleHttpError(failure));
    },
  };
};
