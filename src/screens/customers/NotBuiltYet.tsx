import { View } from 'react-native';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { NewNavBar } from '@/components/common/NewNavBar';

interface Props {
  navigation: { goBack: () => void };
}

/** The screen of a route whose feature is still to come. */
export const notBuiltYet = (title: string) =>
  function NotBuiltYet({ navigation }: Props) {
    return (
      <View style={{ flex: 1 }}>
        <NewNavBar Title={title} navigation={navigation} />
        <NotAvailableYet what={title} />
      </View>
    );
  };
