import {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withPodfile,
  withPodfileProperties,
  type ConfigPlugin,
} from 'expo/config-plugins';

/** Firebase and the map both come as static libraries. */
const withStaticLibraries: ConfigPlugin = (config) =>
  withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'static';
    mod.modResults['ios.forceStaticLinking'] = JSON.stringify([
      'RNFBApp',
      'RNFBAnalytics',
      'RNFBCrashlytics',
      'RNFBMessaging',
    ]);
    return mod;
  });

const podSettings = [
  // Firebase's Swift packages link dynamically only.
  '$RNFirebaseDisableSPM = true',
  // Advertisers have no business in a nursery.
  '$RNFirebaseAnalyticsWithoutAdIdSupport = true',
];

const withPods: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    for (const setting of podSettings) {
      const { contents } = mod.modResults;
      if (!contents.includes(setting)) mod.modResults.contents = `${setting}\n${contents}`;
    }
    return mod;
  });

/** The messaging library brings values of its own, which would stop the build of the manifest. */
const withOwnNotificationLook: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    for (const { $: item } of application['meta-data'] ?? []) {
      if (!/messaging\.default_notification_(channel_id|color)$/.test(item['android:name']))
        continue;
      const replaced = 'android:resource' in item ? 'android:resource' : 'android:value';
      Object.assign(item, { 'tools:replace': replaced });
    }
    return mod;
  });

/** Firebase's own plugin does not find its place in the AppDelegate of this Expo version. */
const withStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    const start = 'FirebaseApp.configure()';
    const launch = /^ *return super\.application\(/m;
    const { contents } = mod.modResults;
    if (contents.includes(start)) return mod;
    if (!launch.test(contents)) throw new Error('The AppDelegate has no place to start Firebase.');
    mod.modResults.contents = contents.replace(launch, (line) => `    ${start}\n${line}`);
    return mod;
  });

/** The libraries are always part of the app; they only start with the deployment's service files. */
const withFirebase: ConfigPlugin<{ hasServices: boolean }> = (config, { hasServices }) => {
  const built = withOwnNotificationLook(withPods(withStaticLibraries(config)));
  return hasServices ? withStart(built) : built;
};

export default withFirebase;
