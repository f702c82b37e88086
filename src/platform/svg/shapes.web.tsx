import { unstable_createElement } from 'react-native-web';
import type { PathProps, SvgProps, SvgTextProps } from './types';

// A browser draws these by itself, and Home has some hundred of them.
export const Svg = (props: SvgProps) => unstable_createElement('svg', props);
export const Path = (props: PathProps) => <path {...props} />;
export const SvgText = (props: SvgTextProps) => <text {...props} />;
