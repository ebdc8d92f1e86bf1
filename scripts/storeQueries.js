// A config plugin. Since Android 11 an application may ask whether a link can be opened only for the schemes it declares.
const { withAndroidManifest } = require('expo/config-plugins');

const viewIntent = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const [queries = {}, ...others] = manifest.queries ?? [];
    const intent = [...(queries.intent ?? []), viewIntent('appmarket'), viewIntent('market')];
    manifest.queries = [{ ...queries, intent }, ...others];
    return android;
  });
