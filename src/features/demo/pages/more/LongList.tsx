import { List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { DemoPage } from '../../components/DemoPage';

const kids = Array.from({ length: 1000 }, (_, index) => ({ name: `園児 ${index + 1}` }));

/** What `npm run measure` scrolls. */
export const LongList = () => (
  <DemoPage title="1,000 rows" isScrolling={false} isWide>
    <List
      data={kids}
      keyExtractor={({ name }) => name}
      renderItem={({ item }) => <ListItem item={item} titleElement={item.name} />}
    />
  </DemoPage>
);
