import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';

export function Overlays() {
  const [isVisible, setIsVisible] = useState(false);
  const toggle = () => setIsVisible((was) => !was);
  return (
    <DemoPage title="Overlays" isScrolling={false} bodyStyle={styles.body}>
      <Button title="Overlay" onPress={toggle} containerStyle={styles.button} />
      <Overlay isVisible={isVisible} onBackdropPress={toggle}>
        <Text>Hello from Overlay!</Text>
      </Overlay>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center' },
  button: { width: 200 },
});
