import { useState } from 'react';
import type { TableSort } from '@/components/Table';
import { useQuery } from '@/core/query';
import { sleep } from '@/core/sleep';

export interface SampleRow {
  name: string;
  age: number;
}

const makeRows = (): SampleRow[] =>
  Array.from({ length: 10 }, (_, index) => ({
    name: `kid ${index + 1}`,
    age: Math.ceil(Math.random() * 100),
  }));

/** Answers as a service would: a second later, in the order asked for. */
export function useSampleRows({ property, value }: TableSort) {
  const [rows] = useState(makeRows);
  const key = property === 'age' ? 'age' : 'name';
  const direction = value === 'asc' ? 1 : -1;
  return useQuery([`zr-demos${JSON.stringify({ property, value })}`], async () => {
    await sleep(1000);
    return rows.toSorted((a, b) => (a[key] > b[key] ? direction : -direction));
  });
}
