/*
 * Draws the shared components with fixed sample data, one named page at a time. Gallery looks its
 * page up in a table and renders it on the themed background. Handlers mostly do nothing, and the
 * few pages with state keep it to themselves, so no page affects another. Overlays are drawn over
 * a plain screen, or alone where they bring their own content.
 */
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Images } from '@/constants/images';
import { useThemeAwareObject, type Theme } from '@/theme';
import { Alert } from '../alerts/Alert';
import { StepTextView } from '../alerts/StepTextView';
import { BottomSheet } from '../BottomSheet';
import { ButtonCTA } from '../ButtonCTA';
import { Card } from '../Card';
import { Carousel } from '../Carousel';
import { EmptyState, ErrorState, LoadingState } from '../ContentState';
import { FormScrollView } from '../FormScrollView';
import { HeaderComponent } from '../HeaderComponent';
import { IntlDateFormatter } from '../IntlDateFormatter';
import { Label } from '../Label';
import { LinkWithIcon } from '../LinkWithIcon';
import { ListLoadingView } from '../ListLoadingView';
import { ListRow } from '../ListRow';
import { LoadingComponent } from '../LoadingComponent';
import { ModalComponent } from '../ModalComponent';
import { NavBar } from '../NavBar';
import { NewModalComponent } from '../NewModalComponent';
import { NewNavBar } from '../NewNavBar';
import { PageHeader } from '../PageHeader';
import { PasswordField } from '../PasswordField';
import { PhoneField } from '../PhoneField';
import { RefreshButton } from '../RefreshButton';
import { SearchField } from '../SearchField';
import { SectionHeader } from '../SectionHeader';
import { SelectField } from '../SelectField';
import { Status, StatusComponent } from '../StatusComponent';
import { SwipeableRow } from '../SwipeableRow';
import { SwitchView } from '../SwitchView';
import { TabSwitch } from '../TabSwitch';
import { Text } from '../Text';
import { TextButton } from '../TextButton';
import { TextField } from '../TextField';
import { useOptionSheet } from '../useOptionSheet';

/**
 * Takes no parameters, so it fits a handler of any signature whose result is ignored.
 */
const nothing = () => undefined;
/**
 * Has these two methods and no others; a header that called a further one on it would throw.
 */
const navigation = { goBack: nothing, navigate: nothing };
/**
 * Serves as a header title, a row title and the text behind overlays. Its first word has 24
 * letters before the hyphen, which tries narrow places as well as long lines.
 */
const longText = 'Wolfeschlegelsteinhausen-Bergerdorff Heating and Cooling of Greater Minneapolis';
/**
 * Chosen by id, not by position: '1' picks Minnesota in Fields and '2' marks New Hampshire on the
 * sheet page, whatever the order here.
 */
const states = [
  { id: '1', name: 'Minnesota' },
  { id: '2', name: 'New Hampshire' },
  { id: '3', name: 'Texas' },
];
/**
 * Step 3, for example, becomes id '3', title 'Step 3' and the picture Slide3. The cast is needed
 * because map sees plain numbers; it also silences the compiler, so a 5 added to the array would
 * compile even if there were no Slide5.
 */
const slides = [1, 2, 3, 4].map((step) => ({
  id: String(step),
  title: `Step ${step}`,
  imageURL:
    Images.SVGs.TesmorInstaller.AddJobTasks.AccessingAdvancedFeatures[`Slide${step as 1 | 2 | 3 | 4}`],
  description: 'Press and hold the menu key for five seconds until the thermostat shows:',
  subDescription: 'ADVANCED',
}));

/**
 * The two "edit profile" bars differ in how they are closed and in savedButtonEnabled, which the
 * second leaves out. They and "no way back" get no navigation object.
 */
const Headers = () => (
  <Stacked>
    <NewNavBar Title="customer overview" navigation={navigation} />
    <NewNavBar
      Title={longText}
      navigation={navigation}
      showRightOption
      triggerActionSheetMode
      triggerActionSheet={nothing}
    />
    <NewNavBar Title="jobs" navigation={navigation} onPressActionIcon={nothing} />
    <NewNavBar
      Title="edit profile"
      backIconType="cross"
      showRightOption
      saveMode
      savedButtonEnabled
      saveOption={nothing}
    />
    <NewNavBar Title="edit profile" isModalScreen showRightOption saveMode saveOption={nothing} />
    <NewNavBar Title="no way back" backMode={false} showRightOption editMode editOption={nothing} />
    <NavBar Title="Connect" BackTitle="Back" navigation={navigation} nextMode nextOption={nothing} />
    <NavBar Title="Thermostat Network" BackTitle="Cancel" cancelMode navigation={navigation} />
    <PageHeader title="Dashboard" />
    <HeaderComponent title="Customers" navigation={navigation} searchAction={nothing} addAction={nothing} />
    <HeaderComponent
      title="Locations"
      previousTitle="Dashboard"
      navigation={navigation}
      moreAction={nothing}
    />
  </Stacked>
);

/**
 * Also the content of the newModal page, so a change here shows there too. The step with \b stands
 * in braces because a plain JSX attribute would keep the backslash and the letter; as a JavaScript
 * string each \b is one character, and a pair of them encloses MENU and WIRELESS SETUP.
 */
const Buttons = () => (
  <Padded>
    <ButtonCTA text="Send Invitation" onPress={nothing} />
    <ButtonCTA text="Cancel" action="negative" onPress={nothing} />
    <ButtonCTA text="Continue" disabled />
    <ButtonCTA text="Sending" disabled enableLoading />
    <ButtonCTA text="Go to the system test of this thermostat now" customStyle={{ width: 180 }} />
    <TextButton text="New Location" onPress={nothing} />
    <TextButton text="Delete Thermostat" destructive onPress={nothing} />
    <TextButton text="Resend" disabled onPress={nothing} />
    <LinkWithIcon actionText="Where is the thermostat ID?" onPress={nothing} />
    <Label
      text="Remote access is awaited. "
      trailingText="Learn more..."
      onTrailingTextPressDisabled={false}
    />
    <StepTextView
      pointNo={1}
      description={'Press \bMENU\b, then choose \bWIRELESS SETUP\b on the thermostat.'}
    />
    <StepTextView bulletPointEnabled description="Keep the phone within two feet of the thermostat." />
    <ListLoadingView text="Searching..." />
    <ListLoadingView text="Waiting for remote access" loaderPosition="left" />
    <SwitchView name="Automatic updates" isEnabled enableKey="a" onSwitchValueChangeKey={nothing} />
    <SwitchView
      name="Lock out the backup heat below the balance point of the heat pump"
      isEnabled={false}
      enableKey="b"
      onSwitchValueChangeKey={nothing}
    />
  </Padded>
);

/**
 * Only the first search entry and the phone number can be edited, as they alone have state behind
 * them. The other entries get constant values, which keeps their filled, empty, failed and locked
 * states in view. The modal page renders this component too, with a state of its own.
 */
function Fields() {
  const [search, setSearch] = useState('Baker');
  // Kept as bare digits; PhoneField decides how they are shown.
  const [phone, setPhone] = useState('6125550143');
  return (
    <FormScrollView>
      <SearchField value={search} onChangeText={setSearch} onCancel={nothing} />
      <SearchField value="" onChangeText={nothing} />
      <TextField placeholder="First Name" value="Amelia" />
      <TextField placeholder="Last Name" value="" />
      <TextField placeholder="Email" value="amelia@" error="Invalid email" />
      <TextField placeholder="Email" value="amelia.baker@example.com" editable={false} />
      <PhoneField placeholder="Phone Number" value={phone} onChangeText={setPhone} />
      <PasswordField placeholder="Password" value="correct horse" />
      <SelectField placeholder="Select State" options={states} selectedId="1" onSelect={nothing} />
      <SelectField placeholder="Select Country" options={states} onSelect={nothing} error="Select Country" />
      <SelectField placeholder="Select State" options={states} onSelect={nothing} disabled />
    </FormScrollView>
  );
}

/**
 * A component of its own so that its hook runs beneath the provider that the options page puts
 * around it. Nothing opens until the button is pressed, whereas the alert and sheet pages are open
 * from the start.
 */
function Options() {
  const showOptions = useOptionSheet();
  return (
    <TextButton
      text="Options"
      onPress={() =>
        showOptions(
          [
            { text: 'Edit Customer', onPress: nothing },
            { text: 'Delete Customer', onPress: nothing, destructive: true },
          ],
          '1200 Nicollet Mall, Minneapolis, 55403',
        )
      }
    />
  );
}

/**
 * The tab changes nothing but the mark on the switch; the rows below stay the same. Each status
 * doubles as the key of its row, so a status listed twice would give two rows one key. The sample
 * time is 7,400,000 ms back, which is 2 hours, 3 minutes and 20 seconds, counted anew at each
 * render. RefreshButton stands outside the ScrollView and so doesn't move with the rows.
 */
function Lists() {
  // The type argument keeps the two keys as a union; from the initial value alone the state would
  // be a plain string. They must match the keys given to TabSwitch.
  const [tab, setTab] = useState<'active' | 'invited'>('active');
  return (
    <View style={{ flex: 1 }}>
      <TabSwitch
        tabs={[
          { key: 'active', label: 'Active Customers' },
          { key: 'invited', label: 'Invited Customers' },
        ]}
        selected={tab}
        onSelect={setTab}
      />
      <ScrollView>
        {['critical', 'minor', 'reminder', 'online', 'offline', 'no access', 'needsAttention'].map(
          (status) => (
            <ListRow key={status} title="Amelia Baker" onPress={nothing} opens status={status} />
          ),
        )}
        <ListRow
          title={longText}
          subtitle="1200 Nicollet Mall, Minneapolis, 55403"
          onPress={nothing}
          selected
        />
        <ListRow title="Axo Touch" subtitle="AX-00-1234" disabled onPress={nothing} />
        <SwipeableRow actionText="Delete" onAction={nothing}>
          <ListRow title="Swipe me" subtitle="A thermostat of the new system" />
        </SwipeableRow>
        <SectionHeader title="Alert">
          <TextButton text="View History" onPress={nothing} />
        </SectionHeader>
        <Card>
          <ListRow
            title="126 - Low pressure"
            trailing={<IntlDateFormatter dateToFormat={new Date(Date.now() - 7_400_000)} />}
          />
          <ListRow title="204 - Communication lost" opens onPress={nothing} />
        </Card>
        <View style={{ flexDirection: 'row', gap: 24, padding: 16 }}>
          <StatusComponent status={Status.OfflineThermostat} size="large" />
          <StatusComponent status={Status.NoAccessThermostat} size="large" />
        </View>
      </ScrollView>
      <RefreshButton onPress={nothing} />
    </View>
  );
}

/**
 * Nothing is being fetched here, so LoadingState stays for as long as the page is shown.
 */
const States = () => (
  <ScrollView>
    <EmptyState text="No customers to display" />
    <EmptyState
      text="Equipment in the customer's Home app account may need to be synchronized."
      actionText="Sync Account"
      onAction={nothing}
    />
    <ErrorState text="Unexpected Error Occurred!" actionText="Refresh" onAction={nothing} />
    <LoadingState />
  </ScrollView>
);

/**
 * Spread first into each alert, so a prop written after it wins. As visible is constant and the
 * handlers do nothing, a press leaves the alert open.
 */
const alertTexts = {
  visible: true,
  onPressPositive: nothing,
  onPressNegative: nothing,
} as const;

/** Every piece of the kit in its states, a page for each group; overlays have pages of their own. */
export const galleryPages = {
  headers: Headers,
  buttons: Buttons,
  fields: Fields,
  lists: Lists,
  states: States,
  // The slides are built once for the module, so Carousel gets the same array at every render.
  carousel: () => <Carousel data={slides} />,
  loading: () => (
    <Behind>
      <LoadingComponent spinner loadingText="verifying thermostat..." />
    </Behind>
  ),
  alert: () => (
    <Behind>
      <Alert
        {...alertTexts}
        title="Delete Job"
        description="Are you sure you want to delete this job?"
        positiveButtonText="Yes"
        negativeButtonText="No"
      />
    </Behind>
  ),
  // The third choice comes from actionButtonText together with onPressAction; the shared props
  // cover just the other two handlers.
  alertThree: () => (
    <Behind>
      <Alert
        {...alertTexts}
        title="No Network Found"
        description="Check that your router is powered and in range, and allow local network access in your app settings."
        positiveButtonText="Open Settings"
        negativeButtonText="Cancel"
        actionButtonText="Scan Again"
        onPressAction={nothing}
      />
    </Behind>
  ),
  // The explicit undefined takes away the negative handler that the spread has just supplied.
  // Placed before the spread, it would have no effect.
  alertPicture: () => (
    <Behind>
      <Alert
        {...alertTexts}
        title="For best connection to thermostat"
        description="Confirm that WiFi is enabled in your mobile phone settings, and keep your mobile device within 2 feet from the thermostat to insure a good connection to the WiFi access point."
        image={Images.connectAlertWarning}
        positiveButtonText="OK"
        onPressNegative={undefined}
      />
    </Behind>
  ),
  // Here the negative handler from the shared props stays although no text is given for its
  // button, and the description is an empty string rather than left out.
  alertSmall: () => (
    <Behind>
      <Alert
        {...alertTexts}
        smallAlert
        title="Profile Successfully Applied"
        description=""
        positiveButtonText="OK"
        positiveButtonLoading
      />
    </Behind>
  ),
  // Visible is constant, so a request to close reaches a handler that does nothing and the sheet
  // stays.
  sheet: () => (
    <BottomSheet visible onClose={nothing} title="Select State">
      {states.map(({ id, name }) => (
        <ListRow key={id} title={name} selected={id === '2'} onPress={nothing} />
      ))}
    </BottomSheet>
  ),
  // The provider has to be above Options in the tree; calling the hook directly in this function
  // would run it outside the provider.
  options: () => (
    <ActionSheetProvider>
      <Options />
    </ActionSheetProvider>
  ),
  newModal: () => (
    <NewModalComponent
      visibility
      title="invite customer"
      backActionText="Cancel"
      nextAction={nothing}
      nextActionText="Next"
    >
      <Buttons />
    </NewModalComponent>
  ),
  // These fields are mounted separately from those of the fields page, so text typed in one
  // doesn't appear in the other.
  modal: () => (
    <ModalComponent
      visibility
      title="Edit Customer"
      backActionText="Cancel"
      nextAction={nothing}
      nextActionText="Save"
    >
      <Fields />
    </ModalComponent>
  ),
} satisfies Record<string, () => ReactNode>;

/**
 * Because the table is checked with satisfies and not annotated as a Record, its exact keys
 * survive. A new entry above extends this union by itself, and a misspelled page name fails to
 * compile.
 */
export type GalleryPage = keyof typeof galleryPages;

export function Gallery({ page }: { page: GalleryPage }) {
  const styles = useThemeAwareObject(createStyles);
  // Rendered as a component, not called, so that pages may use hooks. Another page is another
  // component type: React unmounts the old one and its state is lost, so typed text starts over.
  const Page = galleryPages[page];
  return (
    <View style={styles.screen}>
      <Page />
    </View>
  );
}

/**
 * May stand below the pages that use it, since they read it while rendering, after the module has
 * loaded. The table of pages reads Headers, Buttons and States while loading, so it must stay
 * below those three.
 */
const Stacked = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={{ gap: 8 }}>{children}</ScrollView>
);
const Padded = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={{ gap: 10, padding: 15 }}>{children}</ScrollView>
);
/**
 * The children come last and so are painted over the header and the text where they overlap. With
 * flex 1 the area spans the whole page.
 */
const Behind = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }}>
    <NewNavBar Title="thermostat" navigation={navigation} />
    <Text style={{ margin: 15 }}>{longText}</Text>
    {children}
  </View>
);

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.background.primary } });
