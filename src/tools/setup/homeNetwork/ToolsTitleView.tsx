import { View } from 'react-native';
import { Text } from '@/components/common/Text';
import { CommonStyles } from '@/theme';

/** The title of a step, with a line under it. */
export const ToolsTitleView = ({ title }: { title: string }) => (
  <View>
    <Text accessibilityRole="header" style={CommonStyles.stepHeaderText}>
      {title}
    </Text>
    <View style={CommonStyles.divider} />
  </View>
);
