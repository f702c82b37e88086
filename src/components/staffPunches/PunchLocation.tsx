import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { teacherPunch } from '@/components/drawings/teacherPunch';
import type { Coordinate } from '@/components/map';
import { i18nKeys, useTranslate } from '@/i18n';
import { LocationModal } from './LocationModal';

interface PunchLocationProps {
  punchActionName: string;
  location: Coordinate;
}

/** The pin that shows where a punch was made. */
export function PunchLocation({ punchActionName, location }: PunchLocationProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityLabel={`${punchActionName} ${translate(i18nKeys.BUS_STATION_MAP_TAB_TEXT)}`}
        accessibilityRole="button"
        hitSlop={7}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.pin, pressed && styles.pressed]}
      >
        <teacherPunch.teacher_punch_location height={18} width={18} />
      </Pressable>
      <LocationModal
        isVisible={isOpen}
        location={location}
        onClose={() => setIsOpen(false)}
        punchActionName={punchActionName}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pin: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  pressed: { opacity: 0.5 },
});
