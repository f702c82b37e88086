import { lazy, Suspense, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { teacherPunch } from '@/components/drawings/teacherPunch';
import type { Coordinate } from '@/components/map';
import { i18nKeys, useTranslate } from '@/i18n';

/** With the map, which few people open. */
const LocationModal = lazy(async () => ({
  default: (await import('./LocationModal')).LocationModal,
}));

interface PunchLocationProps {
  punchActionName: string;
  location: Coordinate;
}

/** The pin that shows where a punch was made. */
export function PunchLocation({ punchActionName, location }: PunchLocationProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);

  function toggle() {
    setWasOpened(true);
    setIsOpen(!isOpen);
  }
  return (
    <>
      <Pressable
        accessibilityLabel={`${punchActionName} ${translate(i18nKeys.BUS_STATION_MAP_TAB_TEXT)}`}
        accessibilityRole="button"
        hitSlop={7}
        onPress={toggle}
        style={({ pressed }) => [styles.pin, pressed && styles.pressed]}
      >
        <teacherPunch.teacher_punch_location height={18} width={18} />
      </Pressable>
      {wasOpened && (
        <Suspense fallback={null}>
          <LocationModal
            isVisible={isOpen}
            location={location}
            onClose={() => setIsOpen(false)}
            punchActionName={punchActionName}
          />
        </Suspense>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pin: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  pressed: { opacity: 0.5 },
});
