import { useState } from 'react';
import type { TemplateChoice } from '../../types';

const isSame = (one: TemplateChoice, other: TemplateChoice) =>
  one.id === other.id && one.templateType === other.templateType;

/** What is ticked, in the order of the ticks. It starts anew when one of the sources is another. */
export function useTicks(...sources: unknown[]) {
  const [state, setState] = useState({ sources, ticked: [] as TemplateChoice[] });
  const isNew = sources.some((source, index) => source !== state.sources[index]);
  if (isNew) setState({ sources, ticked: [] });
  return {
    ticked: state.ticked,
    isTicked: (choice: TemplateChoice) => state.ticked.some((tick) => isSame(tick, choice)),
    toggle: (choice: TemplateChoice) =>
      setState((last) => {
        const others = last.ticked.filter((tick) => !isSame(tick, choice));
        const isAdded = others.length === last.ticked.length;
        return { ...last, ticked: isAdded ? [...others, choice] : others };
      }),
  };
}
