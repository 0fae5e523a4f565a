import { View } from 'react-native';
import { NotAvailableYet } from './NotAvailableYet';
import { NewNavBar } from './common/NewNavBar';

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
