import type { OfferedProfile } from './offeredProfiles';
import type { InstalledEquipment } from './uploadRecord';

export interface EditSystemProfileParams extends InstalledEquipment {
  accessPoint: string;
  systemProfileData: Pick<OfferedProfile, 'id' | 'name' | 'description' | 'settings' | 'updated_at'>;
  inModal: false;
}
