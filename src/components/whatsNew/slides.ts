import { AppBrand } from '@/constants/brand';
import { type Drawing, Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { UserType } from '@/utils/common';

export interface Slide {
  id: string;
  title: string;
  imageUrl: Drawing;
  description: string;
  link?: string;
  linkText?: string;
  description2?: string;
}

interface SlideTexts {
  Title: string;
  Description: string;
  Link?: string;
  LinkText?: string;
  Description2?: string;
}

const slide = (id: string, imageUrl: Drawing, texts: SlideTexts): Slide => ({
  id,
  imageUrl,
  title: texts.Title,
  description: texts.Description,
  link: texts.Link,
  linkText: texts.LinkText,
  description2: texts.Description2,
});

const { WhatsNewSlider } = Images;
const { Tovrel, Orvik } = StringConstants.WhatsNew;

const tovrelSlides = [
  slide('1', WhatsNewSlider.AutomatedHomeOwnerInvitations, Tovrel.AutomatedHomeOwnerInvitations),
  slide('2', WhatsNewSlider.TesmorInstallTovrel, Tovrel.TesmorInstall),
  slide('3', WhatsNewSlider.ChargewellTovrel, Tovrel.Chargewell),
];
const orvikSlides = [
  slide('1', WhatsNewSlider.OrvikAutomatedHomeOwnerInvitations, Orvik.AutomatedHomeOwnerInvitations),
  slide('2', WhatsNewSlider.TesmorInstallOrvik, Orvik.TesmorInstall),
  slide('3', WhatsNewSlider.Chargewell, Orvik.Chargewell),
];

/** Installers invite nobody, so the slide about invitations is not for them. */
export function getSliderData(role: number | null | undefined, brand: AppBrand): Slide[] {
  if (!role) return [];
  const slides = brand === AppBrand.Tovrel ? tovrelSlides : orvikSlides;
  return slides.filter(({ id }) => !(id === '1' && role === UserType.Installer));
}
