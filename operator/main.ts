import { phones } from './data/livelyDay';
import { startOperator } from './server';

const dataSet = process.env.EXPO_PUBLIC_MOCK_SERVER === 'true' ? 'mockSession' : 'demo';

void startOperator({ port: Number(process.env.OPERATOR_PORT ?? 4100), page: process.env.OPERATOR_PAGE, dataSet }).then(({ url, state }) => {
  const greeting = { url, phone: String(phones.manager).slice(1), code: state.signIn.code };
  // `npm start` prints the greeting itself, once the application is ready too.
  if (process.send) process.send(greeting);
  else
    console.log(`The stand-in operator is at ${url}. Phone ${greeting.phone}, code ${greeting.code}. Codes to scan: ${url}/control/codes`);
});
