import { memo, type ComponentType } from 'react';
import { UserType } from '@/utils/common';
import { ActiveDashboardReminders } from './ActiveDashboardReminders';
import { CriticalFaults } from './CriticalFaults';
import { CustomerDash } from './CustomerDash';
import { MembersDash } from './MembersDash';
import { SystemAccess } from './SystemAccess';
import { SystemHealth } from './SystemHealth';

const widgets: Record<string, ComponentType> = {
  SystemAccess: memo(SystemAccess),
  CriticalFault: memo(CriticalFaults),
  ActiveReminder: memo(ActiveDashboardReminders),
  SystemHealth: memo(SystemHealth),
  CustomerCount: memo(CustomerDash),
  UserCount: memo(MembersDash),
};

/** What a type of widget draws for a role. Newer types of the cloud draw nothing. */
export function widgetOf(type: string, role: number | null | undefined): ComponentType | undefined {
  if (type === 'UserCount' && role === UserType.Technician) return undefined;
  return Object.hasOwn(widgets, type) ? widgets[type] : undefined;
}
