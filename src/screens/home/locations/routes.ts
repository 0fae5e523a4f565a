import type { NativeStackScreenProps } from '@react-navigation/native-stack';

export type LocationStack = { Locations: undefined };

export type LocationProps = NativeStackScreenProps<LocationStack, 'Locations'>;
