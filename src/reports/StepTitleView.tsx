import { View } from 'react-native';
import { column } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { CommonStyles } from '@/theme';

/** Heads a report's details and each step of making one. */
export function StepTitleView({ title }: { title: string }) {
  return (
    <View style={column}>
      <Text accessibilityRole="header" style={CommonStyles.stepHeaderText}>
        {title}
      </Text>
      <View style={CommonStyles.divider} />
    </View>
  );
}
