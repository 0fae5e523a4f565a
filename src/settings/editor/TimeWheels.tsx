import { StyleSheet, View } from 'react-native';
import { MathUtils, type PlainTime } from '@/utils/math';
import { Wheel } from './Wheel';

interface TimeWheelsProps {
  label: string;
  time: PlainTime;
  /** Several wheels may come to rest at once, so each changes only its own part. */
  onChange: (change: (time: PlainTime) => PlainTime) => void;
  is24Hours: boolean;
  minuteStep: number;
}

const halves = ['AM', 'PM'];
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A time of day on its wheels: hours, minutes and, on the 12-hour clock, the half of the day. */
export function TimeWheels({ label, time, onChange, is24Hours, minuteStep }: TimeWheelsProps) {
  const minutes = MathUtils.fill(0, 59, minuteStep);
  const hours = is24Hours ? MathUtils.fill(0, 23) : [12, ...MathUtils.fill(1, 11)];
  const firstHour = ({ hour }: PlainTime) => (is24Hours || hour < 12 ? 0 : 12);
  return (
    <View style={styles.row}>
      <Wheel
        label={`${label}, hour`}
        items={hours.map(String)}
        selected={time.hour - firstHour(time)}
        onSelect={(index) => onChange((now) => ({ ...now, hour: firstHour(now) + index }))}
      />
      <Wheel
        label={`${label}, minutes`}
        items={minutes.map(twoDigits)}
        selected={minutes.indexOf(time.minute)}
        onSelect={(index) => onChange((now) => ({ ...now, minute: minutes[index] ?? now.minute }))}
      />
      {!is24Hours && (
        <Wheel
          label={`${label}, half of the day`}
          items={halves}
          selected={time.hour < 12 ? 0 : 1}
          onSelect={(index) => onChange((now) => ({ ...now, hour: (now.hour % 12) + 12 * index }))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
