import type { Action } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { findFlow, InFlow, openFlow, type Flow } from './index';

/** Begins the work on a job, for tests of what its screens do. */
export function testFlow(...start: Action[]) {
  const { flow: id } = openFlow('job', ...start);
  const wrapper = ({ children }: { children: ReactNode }) => <InFlow id={id}>{children}</InFlow>;
  return { flow: findFlow(id) as Flow, wrapper };
}
