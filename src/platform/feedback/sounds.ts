import type { SoundName } from './types';

/** What the bundler makes of a sound: a number on phones, an address in the browser. */
type Source = number | string;

export const click: Source = require('~assets/audio/click.wav');

export const sounds: Record<SoundName, Source> = {
  button: require('~assets/audio/button.wav'),
  punch: require('~assets/audio/punch.wav'),
  'detection-success': require('~assets/audio/detection-success.wav'),
  'detection-failure': require('~assets/audio/detection-failure.wav'),
};
