import { createDrawing, type Drawing, type Shapes } from './createDrawing';

export function createDrawings<Name extends string>(table: Record<Name, Shapes>) {
  const drawings: Partial<Record<Name, Drawing>> = {};
  for (const name in table) drawings[name] = createDrawing(table[name]);
  return drawings as Record<Name, Drawing>;
}
