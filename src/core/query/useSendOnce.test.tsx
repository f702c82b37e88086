import { act } from '@testing-library/react-native';
import { Refusal } from '@/core/http';
import { renderHookWithApp } from '@/testing/renderWithApp';
import { type Unanswered, useSendOnce } from './useSendOnce';

interface Letter {
  id: number;
  text: string;
}

/** The service with a letter that was sent earlier. */
async function open() {
  const letters: Letter[] = [{ id: 1, text: '遠足' }];
  let isReachable = true;
  const { result } = await renderHookWithApp(() =>
    useSendOnce<string, Letter>({
      async find({ sent, known }: Unanswered<string>) {
        if (!isReachable) throw new Error('切れました。');
        return letters.find(({ id, text }) => text === sent && !known.includes(id));
      },
      getKnown: () => letters.map(({ id }) => id),
      async correct(letter, text) {
        letter.text = text;
      },
    }),
  );
  return {
    texts: () => letters.map(({ text }) => text),
    setReachable: (value: boolean) => (isReachable = value),
    /** Says how the sending ended, as the user would be told. */
    async send(text: string, fate?: 'lost' | 'late' | 'refused') {
      let failure = '';
      const write = async () => {
        if (fate === 'refused') throw new Refusal({ msgKey: 'NO' });
        const add = () => letters.push({ id: letters.length + 1, text });
        if (fate !== 'late') add();
        if (fate) throw new Error('時間切れです。');
      };
      await act(() =>
        result.current(text, write).catch((error: Error) => {
          failure = error.message;
        }),
      );
      return failure;
    },
  };
}

test('what has arrived although its answer was lost counts as sent', async () => {
  const { send, texts } = await open();
  expect(await send('遠足', 'lost')).toBe('');
  expect(texts()).toEqual(['遠足', '遠足']);
  expect(await send('遠足')).toBe('');
  expect(texts()).toHaveLength(3);
});

test('what looks the same but was there before does not count', async () => {
  const { send, texts } = await open();
  expect(await send('遠足', 'late')).toBe('時間切れです。');
  expect(await send('遠足')).toBe('');
  expect(texts()).toEqual(['遠足', '遠足']);
});

test('a correction goes into what has arrived meanwhile, and nothing goes out twice', async () => {
  const { send, texts, setReachable } = await open();
  setReachable(false);
  expect(await send('運動会', 'lost')).toBe('時間切れです。');
  expect(await send('運動会。')).toBe('切れました。');
  setReachable(true);
  expect(await send('運動会。')).toBe('');
  expect(texts()).toEqual(['遠足', '運動会。']);
});

test('a refusal is told at once, and the next try is a new one', async () => {
  const { send, texts } = await open();
  expect(await send('運動会', 'refused')).toBe('NO');
  expect(await send('運動会')).toBe('');
  expect(texts()).toEqual(['遠足', '運動会']);
});
