import { useEffect, useState } from 'react';
import { latestOnly, overtaken } from '#/core/async/latestOnly';
import { useSettled } from '#/core/async/useSettled';
import { ErrorCode } from '#/core/http/ErrorCode';
import { sayFailure, sayRefusal } from '#/core/http/handleHttpError';
import { BUSY } from '#/features/company/joining/useApplying';
import { type ListedCompany, queryCompanies } from '#/services/companyService';

type Found = { garages: ListedCompany[]; complain?: () => void };

/** The listed garages of a name. What went wrong is told: it must not look as if there were none. */
const find = async (keywords: string): Promise<Found> => {
  try {
    const answer = await queryCompanies(keywords);
    const garages = answer.data?.content ?? [];
    return answer.errorCode === ErrorCode.SUCCESS ? { garages } : { garages, complain: () => sayRefusal(answer, BUSY) };
  } catch (failure) {
    return { garages: [], complain: () => sayFailure(failure, BUSY) };
  }
};

/** Looks for garages as their name is typed, from its second letter on. */
export const useGarageSearch = () => {
  const [searched, setSearched] = useState('');
  const [garages, setGarages] = useState<ListedCompany[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [isSearching, setSearching] = useState(false);
  const [newest] = useState(() => latestOnly(find));
  useEffect(() => newest.cancel, [newest]);

  const search = async (typed: string) => {
    newest.cancel();
    setSearched(typed);
    // Those of another name would be taken for this one's.
    setGarages([]);
    setSearching(typed !== '');
    const found: Found | typeof overtaken = typed ? await newest(typed) : { garages: [] };
    if (found === overtaken) return;
    setGarages(found.garages);
    setSearching(false);
    setLoading(false);
    found.complain?.();
  };
  const onType = useSettled((typed: string) => {
    // One letter finds too many: what is on show stays.
    if (typed.length === 1) setLoading(false);
    else search(typed);
  });
  useEffect(() => onType(''), [onType]);

  const clear = () => {
    onType.cancel();
    search('');
  };
  return { searched, garages, isLoading, isSearching, onType, clear };
};
