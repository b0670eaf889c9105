/*
 * Lets Expo generate the Android and iOS projects in a temporary copy of the app's configuration,
 * and returns the generated files as text, together with the native libraries that autolinking
 * finds for each platform. The given texts go over the copied files before a tool runs, so a
 * caller can see what a changed configuration does to the projects. By the time the result is
 * there, the folder is gone.
 */
import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

const ROOT = path.join(__dirname, '../..');
const SOURCES = [
  'app.config.ts',
  'package.json',
  'plugins',
  'react-native.config.js',
  'src/app/navigation/linkPaths.ts',
  'src/app/navigation/linkTable.ts',
  'src/assets/app',
];

/** Writes both phones' projects into a folder of their own, and reads what a build takes from them. */
export async function writeProjects(files: Record<string, string>) {
  const folder = mkdtempSync(path.join(tmpdir(), 'projects-'));
  for (const source of SOURCES) {
    cpSync(path.join(ROOT, source), path.join(folder, source), { recursive: true });
  }
  // This has to follow the copying, which would otherwise overwrite the given texts. The folder of
  // each file must exist already, as writing does not create it.
  for (const [file, text] of Object.entries(files)) writeFileSync(path.join(folder, file), text);
  symlinkSync(path.join(ROOT, 'node_modules'), path.join(folder, 'node_modules'));

  // The developer's own settings stay out.
  const { PATH, HOME } = process.env;
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  // The tools get just these variables, not these on top of the current ones. Without PATH the
  // commands would not find node.
  const env = { PATH, HOME, NODE_ENV: 'production' as const, ...quiet };
  const run = async (tool: string, ...options: string[]) => {
    const command = path.join(ROOT, 'node_modules/.bin', tool);
    return (await promisify(execFile)(command, options, { cwd: folder, env })).stdout;
  };
  const librariesOf = async (platform: string): Promise<string[]> => {
    const options = ['react-native-config', '--json', '--platform', platform];
    return Object.keys(JSON.parse(await run('expo-modules-autolinking', ...options)).dependencies);
  };

  // The three tools run side by side. What prebuild prints is dropped: its result is the files,
  // which can be read only after this await.
  const [android, ios] = await Promise.all([
    librariesOf('android'),
    librariesOf('ios'),
    run('expo', 'prebuild', '--no-install'),
  ]);
  const read = (file: string) => readFileSync(path.join(folder, file), 'utf8');
  const projects = {
    libraries: { android, ios },
    manifest: read('android/app/src/main/AndroidManifest.xml'),
    androidBuild: read('android/app/build.gradle'),
    mainActivity: read('android/app/src/main/java/com/morvanta/app/MainActivity.kt'),
    mainApplication: read('android/app/src/main/java/com/morvanta/app/MainApplication.kt'),
    info: read('ios/morvanta/Info.plist'),
    entitlements: read('ios/morvanta/morvanta.entitlements'),
    pods: read('ios/Podfile'),
    iosBuild: read('ios/morvanta.xcodeproj/project.pbxproj'),
  };
  // This removes the link to node_modules, not the libraries behind it.
  rmSync(folder, { recursive: true });
  return projects;
}
