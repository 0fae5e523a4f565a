import type { SystemProfileEditParams } from '@/routes/profiles';
import { openProfileEditor } from './openEditor';

test.each(['', '{"mode":', 'null', '[]'])(
  'a profile that holds %j instead of settings is not opened: defaults would overwrite it',
  (settings) => {
    const navigation = { navigate: jest.fn() };
    const thermostat_protocol = { id: 'protocol', name: 'Unitary', original_name: 'Unitary' };
    openProfileEditor(navigation, { settings, thermostat_protocol } as SystemProfileEditParams);
    expect(navigation.navigate).not.toHaveBeenCalled();
  },
);
