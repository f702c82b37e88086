import { DemoList } from '../components/DemoList';
import { DemoPage } from '../components/DemoPage';
import { moreDemoPages } from '../demoPages';

export const DemoMore = () => (
  <DemoPage bodyStyle={{ padding: 0 }} isScrolling={false} isWide title="More">
    <DemoList config={moreDemoPages} />
  </DemoPage>
);
