import { useState } from 'react';
import { Switch } from '@/components/Switch';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

export const blue = { trackOnColor: 'red', trackOffColor: 'red', thumbColor: 'blue' };

const examples = [
  { caption: 'default:' },
  { caption: 'custom style templete:', theme: blue },
  { caption: 'disable:', disabled: true },
];

export function Switchs() {
  const [value, setValue] = useState(false);
  return (
    <DemoPage title="switch">
      {examples.map(({ caption, ...props }) => (
        <DemoSection key={caption} caption={caption}>
          <Switch accessibilityLabel={caption} value={value} onValueChange={setValue} {...props} />
        </DemoSection>
      ))}
    </DemoPage>
  );
}
