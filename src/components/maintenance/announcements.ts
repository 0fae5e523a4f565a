import { AppBrand, getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { BannerSeverity, noticeDate } from './notices';

const { Banner, Maintenance } = StringConstants;

/** "May 1, 2027", whatever the phone's language. */
export const formatEndDate = (endDate: string | undefined): string =>
  endDate
    ? noticeDate(endDate).toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' })
    : '';

/** The line of a banner; only the two phases of the change of app have one. */
export function bannerMessage(severity: string, endDate: string): string {
  const isTovrel = getBrandName() === AppBrand.Tovrel;
  switch (severity) {
    case BannerSeverity.Info: {
      const message = isTovrel ? Banner.Message.TovrelPhase1 : Banner.Message.OrvikPhase1;
      return `${message} ${formatEndDate(endDate)}.`;
    }
    case BannerSeverity.Warning:
      return isTovrel ? Banner.Message.TovrelPhase2 : Banner.Message.OrvikPhase2;
    default:
      return '';
  }
}

export interface Announcement {
  title: string;
  message: string;
  points: string[];
}

export function announcement(severity: string): Announcement | null {
  const { Tovrel, Orvik } = Maintenance;
  const isTovrel = getBrandName() === AppBrand.Tovrel;
  const before = Maintenance.RebrandingAnnouncementTitle;
  const phases: Record<string, Announcement> = isTovrel
    ? {
        [BannerSeverity.Info]: {
          title: before,
          message: Tovrel.Phase1.AnnouncementMessage,
          points: Object.values(Tovrel.BulletPoints),
        },
        [BannerSeverity.Warning]: {
          title: Maintenance.RebrandingCompleteTitle,
          message: Tovrel.Phase2.AnnouncementMessage,
          points: Object.values(Tovrel.BulletPoints),
        },
      }
    : {
        [BannerSeverity.Info]: {
          title: before,
          message: Orvik.Phase1.AnnouncementMessage,
          points: Object.values(Orvik.Phase1.BulletPoints),
        },
        [BannerSeverity.Warning]: {
          title: before,
          message: Orvik.Phase2.AnnouncementMessage,
          points: Object.values(Orvik.Phase2.BulletPoints),
        },
      };
  return phases[severity] ?? null;
}
