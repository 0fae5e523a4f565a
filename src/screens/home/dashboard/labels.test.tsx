import { render, screen } from '@testing-library/react-native';
import { ThemeProvider, defaultThemeId } from '@/theme';
import { timeSince } from './ActiveDashboardReminders';
import { HealthRing } from './HealthRing';
import { SystemAccess } from './SystemAccess';

jest.mock('./useDashboard', () => ({
  useRepeatedReading: () => undefined,
  useWidgetReading: () => ({
    shown: {
      answer: {
        edit: { num_value: 10_000, per_value: 100 },
        view: { num_value: null, per_value: null },
        no_access: null,
        offline: null,
      },
    },
  }),
}));

test.each([
  [0, '0', 'Errors'],
  [1, '1', 'Error'],
  [100, '99+', 'Errors'],
])('%i critical systems read %s %s', (errors, number, unit) => {
  render(
    <ThemeProvider initialThemeId={defaultThemeId}>
      <HealthRing slices={[]} errors={errors} />
    </ThemeProvider>,
  );
  expect(screen.getByText(number)).toBeOnTheScreen();
  expect(screen.getByText(unit)).toBeOnTheScreen();
});

test.each(['2026-03-05T10:00:00', '2026-03-05T10:00:00Z', '2026-03-05T12:00:00+02:00'])(
  'the time since %s is told whatever the zone',
  (reportedAt) => {
    jest.useFakeTimers({ now: Date.parse('2026-03-05T13:00:00Z') });
    expect(timeSince(reportedAt)).toBe('3 hours ago');
    jest.useRealTimers();
  },
);

test('a category that the cloud has not counted has no systems', () => {
  render(
    <ThemeProvider initialThemeId={defaultThemeId}>
      <SystemAccess />
    </ThemeProvider>,
  );
  expect(screen.getByText('10000')).toBeOnTheScreen();
  expect(screen.getAllByText('0')).toHaveLength(3);
});
