/*
 * Renders the screen after a completed job in a test flow and drives it through its labels and
 * buttons. The GraphQL client is spied on, so the tests can set the cloud's answer and read what
 * was sent. They cover missing entries, refused and accepted invitations, a lost answer, and
 * leaving with text typed in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { COMPLETE_JOB_INVITE_CUSTOMER } from '@/api/documents';
import { setCurrentJobTasks } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { feedback } from '@/platform/feedback';
import { graphqlClient } from '@/platform/graphql';
import { GraphqlFailure } from '@/platform/graphql/failure';
import { JobComplete } from './JobComplete';

jest.mock('@/components/common/navigation/useBackAction');

const query = jest.spyOn(graphqlClient, 'query');
/**
 * The screen goes back only through whenFocused after an invitation, so the fake navigation has to
 * report that it is focused.
 */
const navigation = { goBack: jest.fn(), isFocused: () => true };
const open = (isReportPresent: boolean) =>
  render(
    <JobComplete navigation={navigation as never} route={{} as never} />,
    // The thermostat got its report before it became another zone's.
    testFlow(
      setCurrentJobTasks([
        { is_zone_board: true, is_zone_1: false, job_reports: isReportPresent ? [{ id: '1' }] : [] },
      ]),
    ),
  );
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Presses twice within one act, before the first request can finish, so each test that sends also
 * exercises the guard against double sending.
 */
const invite = () =>
  act(async () => {
    const button = screen.getByText('Add to Portal');
    fireEvent.press(button);
    fireEvent.press(button);
  });

// Clears recorded calls but keeps mock implementations, so each test that sends sets its own
// answer.
beforeEach(() => jest.clearAllMocks());

test('what is missing is named, and nothing is sent', async () => {
  open(true);
  expect(screen.getByRole('switch')).toBeEnabled();
  // Blanks alone must count as missing, because the form trims before it checks.
  type('First name', '  ');
  await invite();
  // Typing after the failed attempt removes the error of this field only; the other two stay.
  type('Last name', 'D');
  expect(screen.getByText('First name is required')).toBeOnTheScreen();
  expect(screen.queryByText('Last name is required')).toBeNull();
  expect(screen.getByText('Email is required')).toBeOnTheScreen();
  expect(query).not.toHaveBeenCalled();
});

test('a refused invitation keeps the entries; an accepted one is sent once and leads on', async () => {
  open(false);
  type('First name', ' Ada ');
  type('Last name', 'Dean');
  type('Email', 'ada@home.example ');
  expect(screen.getByRole('switch')).toBeDisabled();
  // An answer without data has to count as a refusal, though the request itself didn't fail.
  query.mockResolvedValue({ data: null });
  await invite();
  expect(screen.getByText('Job Complete Invite Home Owner')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('OK'));
  expect(navigation.goBack).not.toHaveBeenCalled();

  // Drops the calls of the refused attempt, so that the count below covers the second attempt
  // alone.
  query.mockClear();
  query.mockResolvedValue({ data: { completeJobInviteCustomer: true } } as never);
  await invite();
  expect(query).toHaveBeenCalledTimes(1);
  // The blanks typed around the name and the email are gone, and the report is off because this
  // job has none.
  expect(query.mock.lastCall?.[0].variables).toMatchObject({
    input: {
      first_name: 'Ada',
      last_name: 'Dean',
      email: 'ada@home.example',
      email_homeowner_report: false,
    },
  });
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('an invitation that was sent though its answer got lost is no failure when it is repeated', async () => {
  open(false);
  type('First name', 'Ada');
  type('Last name', 'Dean');
  type('Email', 'ada@home.example');
  let invited: object[] = [];
  // Plays a cloud that loses its first answer: the invitation throws while nobody is listed, and
  // once somebody is listed a repeat is refused as already invited.
  query.mockImplementation((async ({ document }: { document: string }) => {
    if (document !== COMPLETE_JOB_INVITE_CUSTOMER) {
      return { data: { getInvitedCustomers: { items: invited } } };
    }
    if (invited.length) return { data: null, errors: [{ message: 'Already invited' }] };
    throw new GraphqlFailure([{ message: 'Network request failed' }]);
  }) as never);
  await invite();
  fireEvent.press(screen.getByText('OK'));
  expect(navigation.goBack).not.toHaveBeenCalled();
  // The capital letter differs from what was typed, so the match must not depend on case.
  invited = [{ email: 'Ada@home.example' }];
  await invite();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('who has typed is told that there is no second chance before leaving', async () => {
  const ask = jest.spyOn(feedback, 'alert').mockImplementation();
  open(false);
  type('First name', 'Ada');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(ask.mock.lastCall?.[1]).toBe('The homeowner can be invited to this job only now.');

  // With the only entry emptied there is nothing to lose, so closing goes back without a question.
  type('First name', '');
  // A second tap of a double tap does not count.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
