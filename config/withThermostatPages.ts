import path from 'node:path';
import { type ConfigPlugin, IOSConfig, withDangerousMod, withXcodeProject } from 'expo/config-plugins';
import { PAGES_FOLDER, writeThermostatPages } from './thermostatPages';

/** Packages the thermostats' pages with the apps: as Android assets, and as a folder in the iOS bundle. */
export const withThermostatPages: ConfigPlugin = (config) => {
  const withAssets = withDangerousMod(config, [
    'android',
    (mod) => {
      writeThermostatPages(path.join(mod.modRequest.platformProjectRoot, 'app/src/main/assets'));
      return mod;
    },
  ]);
  const withFolder = withDangerousMod(withAssets, [
    'ios',
    (mod) => {
      writeThermostatPages(mod.modRequest.platformProjectRoot);
      return mod;
    },
  ]);
  return withXcodeProject(withFolder, (mod) => {
    const project = mod.modResults;
    if (project.hasFile(PAGES_FOLDER)) return mod;
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: PAGES_FOLDER,
      groupName: IOSConfig.XcodeUtils.getProjectName(mod.modRequest.projectRoot),
      isBuildFile: true,
      project,
    });
    // As a folder it is copied whole; otherwise its files would all land side by side.
    const folder = project.hasFile(PAGES_FOLDER) as unknown as Record<string, unknown>;
    folder.lastKnownFileType = 'folder';
    delete folder.explicitFileType;
    delete folder.fileEncoding;
    return mod;
  });
};
