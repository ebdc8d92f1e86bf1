import { execFileSync } from 'node:child_process';

test('the Android release does not ask for the right to draw over other applications', () => {
  const config = execFileSync(process.execPath, ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'], {
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 2 ** 24,
    encoding: 'utf8',
  });
  const { manifest } = JSON.parse(config)._internal.modResults.android.manifest;
  const asked = manifest['uses-permission'].filter(({ $ }: { $: Record<string, string> }) => $['tools:node'] !== 'remove');
  expect(asked).toContainEqual({ $: { 'android:name': 'android.permission.CAMERA' } });
  expect(asked).not.toContainEqual({ $: { 'android:name': 'android.permission.SYSTEM_ALERT_WINDOW' } });
});
