import { BrandBackground } from './BrandBackground';
import { Loader } from './Loader';

export function SplashScreen() {
  return (
    <BrandBackground>
      <Loader />
    </BrandBackground>
  );
}
