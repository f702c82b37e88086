import { FieldGroup, FieldRow } from '@/components/Card';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { getClassTexts } from '../kidTexts';

/** The class of a kid in the work year, and all clubs. */
export function KidClassesDetail() {
  const { kid, year } = useRouteParams<'kidClassesDetail'>();
  const translate = useTranslate();
  const lines = getClassTexts(kid, year);
  return (
    <Page title={`${translate(i18nKeys.KID_TITLE_CLASS_INFO)}(${kid.name})`}>
      {lines.length > 0 && (
        <FieldGroup>
          {lines.map((line, index) => (
            <FieldRow key={index} isBelow value={line} />
          ))}
        </FieldGroup>
      )}
    </Page>
  );
}
