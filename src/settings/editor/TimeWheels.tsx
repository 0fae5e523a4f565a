import { StyleSheet, View } from 'react-native';
import { MathUtils, type PlainTime } from '@/utils/math';
import { Wheel } from './Wheel';

interface TimeWheelsProps {
  label: string;
  time: PlainTime;
  onChange: (time: PlainTime) => void;
  is24Hours: boolean;
  minuteStep: number;
}

const halves = ['AM', 'PM'];
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A time of day on its wheels: hours, minutes and, on the 12-hour clock, the half of the day. */
export function TimeWheels({
  label,
  time: { hour, minute },
  onChange,
  is24Hours,
  minuteStep,
}: TimeWheelsProps) {
  const minutes = MathUtils.fill(0, 59, minuteStep);
  const isAfternoon = hour >= 12;
  const hours = is24Hours ? MathUtils.fill(0, 23) : [12, ...MathUtils.fill(1, 11)];
  const firstHour = is24Hours || !isAfternoon ? 0 : 12;
  return (
    <View style={styles.row}>
      <Wheel
        label={`${label}, hour`}
        items={hours.map(String)}
        selected={hour - firstHour}
        onSelect={(index) => onChange({ hour: firstHour + index, minute })}
      />
      <Wheel
        label={`${label}, minutes`}
        items={minutes.map(twoDigits)}
        selected={minutes.indexOf(minute)}
        onSelect={(index) => onChange({ hour, minute: minutes[index] ?? minute })}
      />
      {!is24Hours && (
        <Wheel
          label={`${label}, half of the day`}
          items={halves}
          selected={isAfternoon ? 1 : 0}
          onSelect={(index) => onChange({ hour: (hour % 12) + 12 * index, minute })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
