import { withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/** The store takes each of these for needed as soon as the app may use it. */
const optional = [
  'android.hardware.camera',
  'android.hardware.camera.autofocus',
  'android.hardware.microphone',
  'android.hardware.location',
  'android.hardware.location.gps',
];

/** Offers the app to tablets that lack some part, such as a camera that focuses by itself. */
const withOptionalFeatures: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const others = (manifest['uses-feature'] ?? []).filter(
      ({ $ }) => !optional.includes($['android:name']),
    );
    const features = optional.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' as const },
    }));
    manifest['uses-feature'] = [...others, ...features];
    return mod;
  });

export default withOptionalFeatures;
