import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { FormPayload, StepAnswer, StepProps } from './types';

interface WizardOptions {
  stepCount: number;
  /** The first step of this run: "Back" on it ends the wizard. */
  start: number;
  customer?: FormPayload['customer'];
  /** Takes what all steps have collected. Unless it closes the wizard, the last step stays. */
  onFinish: (payload: FormPayload) => Promise<void>;
  onCancel: () => void;
}

/** Leads through the steps in their order and keeps what they have collected. */
export function useWizard({ stepCount, start, customer, onFinish, onCancel }: WizardOptions) {
  const [current, setCurrent] = useState(start);
  const [furthest, setFurthest] = useState(start);
  const [payload, setPayload] = useState<FormPayload>({
    customer,
    name: '',
    thermostats: [],
    equipments: [],
  });
  const [isFormOpen, setFormOpen] = useState(false);
  const [wasFormOpened, setFormOpened] = useState(false);
  const [awaited, setAwaited] = useState<'check' | 'finish'>();
  const checks = useRef<(() => StepAnswer | Promise<StepAnswer>)[]>([]);
  const running = useRef<object>(undefined);

  const change = (fields: Partial<FormPayload>) => setPayload((before) => ({ ...before, ...fields }));
  const stop = () => {
    running.current = undefined;
    setAwaited(undefined);
  };

  const next = async () => {
    if (running.current) return;
    const mine = (running.current = {});
    setAwaited('check');
    const check = checks.current[current];
    const answer = check ? await check() : {};
    // "Back" has called the check off meanwhile.
    if (running.current !== mine) return;
    if (answer) {
      Keyboard.dismiss();
      change(answer);
      if (current === stepCount - 1) {
        setAwaited('finish');
        await onFinish({ ...payload, ...answer });
      } else {
        setFormOpen(false);
        setCurrent(current + 1);
        setFurthest(Math.max(furthest, current + 1));
      }
    }
    stop();
  };

  const back = () => {
    if (awaited === 'finish') return;
    if (awaited) return stop();
    Keyboard.dismiss();
    if (isFormOpen) return setFormOpen(false);
    if (current === start) return onCancel();
    setCurrent(current - 1);
  };

  const stepProps = (index: number): StepProps => ({
    payload,
    change,
    bindCheck: (check) => {
      checks.current[index] = check;
    },
    isFormOpen: isFormOpen && index === current,
    openForm: () => {
      setFormOpen(true);
      setFormOpened(true);
    },
  });

  return {
    current,
    payload,
    wasReached: (index: number) => index >= start && index <= furthest,
    isBusy: awaited !== undefined,
    /** The system is being created, which cannot be taken back. */
    isFinishing: awaited === 'finish',
    isLast: current === stepCount - 1,
    /** "Back" ends the wizard here. */
    isStart: current === start && !isFormOpen,
    /** Something would be lost with the wizard. */
    hasEntries: wasFormOpened || furthest > start,
    /** Tells what is on show from what was there before a step. */
    page: `${current} ${isFormOpen}`,
    next,
    back,
    stepProps,
  };
}
