import { KidAvatar, type KidAvatarProps } from '@/components/KidAvatar';
import { CurrentConfig } from '@/core/config';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const storedPicture = `${CurrentConfig.PUBLIC_SERVER}/pictures/kid/1`;

const examples: (KidAvatarProps & { caption: string })[] = [
  { caption: 'Gender = 0', gender: 0 },
  { caption: 'Gender = 1', gender: 1 },
  { caption: 'Gender = 2', gender: 2 },
  { caption: 'avatar', gender: 2, avatar: storedPicture },
];

export const KidAvatars = () => (
  <DemoPage title="Kid Avatar">
    {examples.map(({ caption, ...props }) => (
      <DemoSection key={caption} caption={caption}>
        <KidAvatar {...props} />
      </DemoSection>
    ))}
  </DemoPage>
);
