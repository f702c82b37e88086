import { withProjectBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

/**
 * React Native's Gradle plugin puts an empty library in the place of the one with this class, which CameraX
 * needs to compile. Expo's camera helps itself in the same way.
 */
const setting = `
project(':react-native-vision-camera') {
  configurations.configureEach {
    resolutionStrategy.force 'com.google.guava:listenablefuture:1.0'
  }
}
`;

const withListenableFuture: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(setting)) mod.modResults.contents += setting;
    return mod;
  });

export default withListenableFuture;
