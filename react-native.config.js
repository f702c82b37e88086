module.exports = {
  dependencies: {
    // iOS finds faces by itself, and this package's part for it keeps the app out of simulators.
    'react-native-vision-camera-face-detector': { platforms: { ios: null } },
  },
};
