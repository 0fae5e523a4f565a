import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/common/Text';

interface FeatureTextProps {
  children: string;
  features: RegExp;
  featureStyle: StyleProp<TextStyle>;
}

/** A text in which the names of the app's features have a style of their own. Give one capturing group. */
export const FeatureText = ({ children, features, featureStyle }: FeatureTextProps) =>
  children.split(features).map((piece, index) =>
    index % 2 === 1 ? (
      <Text key={index} style={featureStyle}>
        {piece}
      </Text>
    ) : (
      piece
    ),
  );
