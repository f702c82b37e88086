import { getDataRepositoryDetails, useContextQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';

/** Who came with a kid is otherwise a value of the institution's list of relations. */
const PUNCH_PROXY_TYPE = -1;
const PUNCH_BY_BUS_TYPE = -2;

/** What stands beside a punch, by the id of its guardian. */
export function useRelationMapQuery(isInParentheses = true) {
  const translate = useTranslate();
  return useContextQuery((context): Record<number, string | undefined> => {
    const relations = [
      ...getDataRepositoryDetails(context, 'relation'),
      { id: PUNCH_PROXY_TYPE, value: translate(i18nKeys.PUNCH_PROXY) },
      { id: PUNCH_BY_BUS_TYPE, value: translate(i18nKeys.PUNCH_BY_TOUKOUENN) },
    ];
    return Object.fromEntries(
      relations.map(({ id, value }) => [id, isInParentheses ? `(${value})` : value]),
    );
  });
}
