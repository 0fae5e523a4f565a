/*
 * Shows the paged news from useNews, a section for each item. Without rows the area under the bar
 * goes to a waiting, failure or empty state. Once there are rows they stay on view, while the
 * footer and a spinner tell of further loading. Nearing the end of the list asks for the next
 * page, except after a failure, when the reader asks with a button.
 */
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { TextButton } from '@/components/common/buttons/TextButton';
import { NavBar } from '@/components/common/headers/NavBar';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { EmptyState, ErrorState, LoadingState } from '@/components/common/waiting/ContentState';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import type { SettingsScreenProps } from '@/screens/home/settings/routes';
import { type Theme, useThemeAwareObject } from '@/theme';
import { timestampToDate } from '@/utils/records';
import { NewsBody } from './NewsBody';
import { decodeText } from './newsHtml';
import { type NewsItem, useNews } from './useNews';

const { ActionSheetOptionsTitle, CustomizeDashboard, Errors, Settings } = StringConstants;

/** What the maker has to tell, newest first. */
export function NewsScreen({ navigation }: SettingsScreenProps<'NewsScreen'>) {
  // The value of waiting says which load is under way: 'next' belongs to the footer, 'covered' to
  // the spinner beside the list, and any value at all counts as loading while there are no rows.
  const { list, rows, waiting, failure, hasMore } = useNews();
  const retry = { actionText: ActionSheetOptionsTitle.Refresh, onAction: () => void list.refresh('first') };

  // Waiting is tested before failure, so a retry shows as loading even if the earlier failure is
  // still set. The empty text is reached only when neither is set.
  const absence = () => {
    if (waiting) return <LoadingState />;
    return failure ? (
      <ErrorState text={Errors.SomethingWentWrong} {...retry} />
    ) : (
      <EmptyState text="No news to display" />
    );
  };
  const foot = () => {
    if (waiting === 'next') return <LoadingState />;
    if (!failure || !hasMore) return null;
    // Borrows the label of retry but asks for the next page instead of a first refresh, because
    // there are rows on view to add to.
    return <TextButton text={retry.actionText} onPress={() => void list.next()} style={styles.again} />;
  };
  return (
    <View style={styles.screen}>
      <NavBar
        Title={CustomizeDashboard.AvailableWidgets.News}
        BackTitle={Settings.Title}
        navigation={navigation}
      />
      <View style={styles.screen}>
        {rows.length === 0 ? (
          <View style={styles.absence}>{absence()}</View>
        ) : (
          <FlatList
            data={rows}
            keyExtractor={({ id }) => id}
            initialNumToRender={5}
            renderItem={({ item }) => <NewsListSection item={item} />}
            onEndReachedThreshold={0.5}
            // A page that failed is asked for by hand.
            onEndReached={() => !failure && void list.next()}
            ListFooterComponent={foot()}
          />
        )}
        <LoadingComponent spinner={waiting === 'covered'} />
      </View>
    </View>
  );
}

/**
 * The description is decoded twice over: decodeText undoes the percent encoding, so
 * '%3Cb%3EHi%3C%2Fb%3E' becomes '<b>Hi</b>', and NewsBody then reads the tags and entities. The
 * title gets the first step only. Description and image may each be absent, and text without an
 * image takes the whole width.
 */
function NewsListSection({ item }: { item: NewsItem }) {
  const itemStyles = useThemeAwareObject(createItemStyles);
  const { title, description, image, published_at, created_at } = item;
  return (
    <View style={itemStyles.item}>
      <Text style={itemStyles.date}>{timestampToDate(published_at || created_at)}</Text>
      <Text accessibilityRole="header" style={itemStyles.title}>
        {decodeText(title)}
      </Text>
      <View style={itemStyles.band}>
        {description ? (
          <View style={image ? itemStyles.besidePicture : itemStyles.whole}>
            <NewsBody html={decodeText(description)} />
          </View>
        ) : null}
        {image ? (
          <View style={itemStyles.pictureColumn}>
            <Image source={{ uri: image }} resizeMode="contain" style={itemStyles.picture} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  absence: { flex: 1, justifyContent: 'center' },
  again: { alignSelf: 'center', paddingHorizontal: Spacing.xl },
});

/**
 * The 60% of the text and the 40% of the picture fill the band exactly, so a gap between them
 * would push the picture past the edge.
 */
const createItemStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    item: {
      ...column,
      gap: Spacing.xs,
      padding: 15,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    date: { color: colors.text.secondary, fontSize: 15 },
    title: { fontWeight: 'bold' },
    band: { flexDirection: 'row', marginTop: Spacing.xs },
    whole: { width: '100%' },
    besidePicture: { width: '60%' },
    pictureColumn: { width: '40%', alignItems: 'center' },
    picture: { width: 120, height: 120 },
  });
