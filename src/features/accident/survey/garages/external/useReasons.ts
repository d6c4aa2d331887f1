import { useEffect, useState } from 'react';
import { reportBug } from '#/core/host/reportBug';
import { ErrorCode } from '#/core/http/ErrorCode';
import { getOptionConfig } from '#/features/accident/survey/surveyService';
import { useVisible } from '#/ui/dialogs/useVisible';

const TYPE = 'EXTERNAL_REPAIR_REASONS_TYPE';

/** Why a car goes to a garage outside the platform: what there is to choose from, and when it is asked. */
export const useReasons = () => {
  const [reasons, setReasons] = useState<string[]>([]);
  const [isAsked, sheet] = useVisible();

  /** Gives whether the platform has told them. */
  const load = async () => {
    const answer = await getOptionConfig(TYPE).catch((failure) => {
      reportBug(failure);
      return undefined;
    });
    if (answer?.errorCode !== ErrorCode.SUCCESS || !answer.data) return false;
    setReasons(answer.data.optionConfigList.map(({ optionName }) => optionName));
    return true;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once as the page opens
  useEffect(() => {
    load();
  }, []);

  return {
    reasons,
    isAsked,
    close: sheet.hide,
    ask: async () => {
      if (reasons.length > 0 || (await load())) sheet.show();
    },
  };
};
