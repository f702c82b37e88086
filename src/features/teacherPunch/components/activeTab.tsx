import { createContext, type PropsWithChildren, use } from 'react';

export type TabKey = 'scanPunch' | 'remotePunch' | 'punchRecord';

const ActiveTabContext = createContext<TabKey>('scanPunch');

export const ActiveTabProvider = ({ tab, children }: PropsWithChildren<{ tab: TabKey }>) => (
  <ActiveTabContext value={tab}>{children}</ActiveTabContext>
);

/** Tabs stay as they are while another one shows; what is costly waits for its own. */
export const useIsCurrentTabActive = (key: TabKey) => use(ActiveTabContext) === key;
