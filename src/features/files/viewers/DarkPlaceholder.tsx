import { View } from 'react-native';

export const DarkPlaceholder = () => <View style={{ flex: 1, backgroundColor: 'black' }} />;
