import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { customerName, type FoundCustomer } from '@/components/customers/customers';
import { CustomerSearch } from '@/components/customers/CustomerSearch';
import { openAboveCustomers } from '@/components/customers/openAboveCustomers';
import { FontSizes } from '@/constants/fonts';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { wp } from '@/constants/sizes';
import { isInvalidBrandLogin } from '@/store/access';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { FittedText } from '../FittedText';
import { Icon } from '../Icon';
import { kitLabels } from '../kitLabels';
import { TOUCH_SIZE } from '../layout';
import { SvgIcon } from '../SvgIcon';
import { HeaderAction } from './HeaderAction';
import { HeaderShell } from './HeaderShell';

type HeaderNavigation = Pick<NavigationProp<ParamListBase>, 'goBack' | 'navigate' | 'getState' | 'getParent'>;

interface HeaderComponentProps {
  title: string;
  /** The title of the screen below: shows the way back to it. */
  previousTitle?: string;
  navigation: HeaderNavigation;
  /** Shows the more glyph alone: search and add are not offered beside it. */
  moreAction?: () => void;
  /** Offers the customer search; called when its field is cleared. */
  searchAction?: () => void;
  addAction?: () => void;
}

/** The large-title header with the customer search. */
export function HeaderComponent({
  title,
  previousTitle,
  navigation,
  moreAction,
  searchAction,
  addAction,
}: HeaderComponentProps) {
  const styles = useThemeAwareObject(createStyles);
  const [isSearchVisible, setSearchVisible] = useState(false);
  const [isInvalidUserBrandLogin] = useState(isInvalidBrandLogin);
  const offersActions = !moreAction && !isInvalidUserBrandLogin;
  const color = styles.light.color;

  return (
    <HeaderShell color={styles.ground.backgroundColor} style={styles.line}>
      <View style={styles.row}>
        <View style={styles.titles}>
          {previousTitle ? (
            <Touchable onPress={() => navigation.goBack()} style={styles.back}>
              <Icon name="chevron-thin-left" size={25} color={color} />
              <FittedText style={styles.title}>{previousTitle}</FittedText>
            </Touchable>
          ) : null}
          <FittedText accessibilityRole="header" style={styles.title}>
            {title}
          </FittedText>
        </View>
        {moreAction && (
          <HeaderAction label={kitLabels.more} onPress={moreAction}>
            <Icon name="more-horizontal" size={FontSizes.fontIconsIonicons} color={color} />
          </HeaderAction>
        )}
        {offersActions && searchAction && (
          <HeaderAction label={kitLabels.search} onPress={() => setSearchVisible(true)}>
            <SvgIcon Image={Images.SVGs.searchIcon} width={25} height={25} fill={color} />
          </HeaderAction>
        )}
        {offersActions && addAction && (
          <HeaderAction label={kitLabels.add} onPress={addAction}>
            <SvgIcon Image={Images.SVGs.plusIcon} width={27} height={27} fill={color} />
          </HeaderAction>
        )}
      </View>
      {offersActions && searchAction && (
        <CustomerSearch
          visible={isSearchVisible}
          onHide={() => setSearchVisible(false)}
          onClear={searchAction}
          onChoose={(customer) => openCustomer(navigation, customer)}
        />
      )}
    </HeaderShell>
  );
}

/** From whichever tab the search was opened. */
function openCustomer(navigation: HeaderNavigation, customer: FoundCustomer): void {
  const params = { id: customer.id, title: customerName(customer) };
  openAboveCustomers(navigation.getParent() ?? navigation, [{ name: Routes.CustomerDetail, params }]);
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { backgroundColor: colors.background.secondaryHeader },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      // The large letters of the title begin where the content below does.
      paddingLeft: 14,
      paddingRight: wp(12),
    },
    line: { borderBottomWidth: 1, borderBottomColor: colors.stroke.bottom },
    titles: { flex: 1, minHeight: TOUCH_SIZE, justifyContent: 'center' },
    back: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
    title: { flexShrink: 1, color: colors.text.light, fontSize: 36, fontWeight: '300' },
    light: { color: colors.text.light },
  });
