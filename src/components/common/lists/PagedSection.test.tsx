/*
 * Checks that a section whose list shrinks between two turns falls back to a page that still
 * exists. `Section` reads through the real `useReading` from the variable `pages`, so the test
 * changes the answers by assigning it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ThemeProvider, defaultThemeId } from '@/theme';
import { useReading } from '../reading/useReading';
import { Text } from '../Text';
import { PagedSection } from './PagedSection';

let pages: string[][] = [];
/**
 * A page past the end is no failure: with one page left, page 3 answers no items and a total of 1.
 */
const read = async (page: number) => ({ items: pages[page - 1] ?? [], totalPages: pages.length });

function Section() {
  const reading = useReading(read);
  const { load } = reading;
  useEffect(() => void load(1), [load]);
  return (
    <PagedSection
      pages={reading}
      renderItem={(item) => <Text key={item}>{item}</Text>}
      emptyText="Nothing"
      failureText="Failed"
    />
  );
}

test('a list that has become shorter shows its last page, not that there is nothing', async () => {
  pages = [['one'], ['two'], ['three']];
  render(
    <ThemeProvider initialThemeId={defaultThemeId}>
      <Section />
    </ThemeProvider>,
  );
  await screen.findByText('one');
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText('two');
  // Page 2 is on show, so the next press asks for page 3, which is now empty; min(3 - 1, 1) then
  // leads to page 1.
  pages = [['one']];
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  await screen.findByText('one');
  expect(screen.getByText('1 of 1')).toBeOnTheScreen();
  expect(screen.queryByText('Nothing')).toBeNull();
});
