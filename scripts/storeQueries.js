// A config plugin. Since Android 11 an application may ask whether a link can be opened only for the schemes it declares.
const { withAndroidManifest } = require('expo/config-plugins');

const SCHEMES = ['appmarket', 'market'];

const viewIntent = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const [queries = {}, ...others] = manifest.queries ?? [];
    // Every build runs this again over the manifest of the last one.
    const foreign = (queries.intent ?? []).filter(({ data }) => !SCHEMES.includes(data?.[0]?.$['android:scheme']));
    const intent = [...foreign, ...SCHEMES.map(viewIntent)];
    manifest.queries = [{ ...queries, intent }, ...others];
    return android;
  });
