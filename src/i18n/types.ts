export type TextEntry = {
  readonly ja_jp: string;
  /** Missing or empty: the Japanese text shows in English too. */
  readonly en_us?: string;
};

export type TextTable = Readonly<Record<string, TextEntry>>;
