import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { addSession } from '../data/account';
import { addUser, userByPhone } from '../data/build';
import { openRoute, refuse, route, validToken } from '../route';
import { nextId, type QrSignIn, type Session, type State, type Token } from '../state';

type CodeCheck = {
  token: string;
  code: string;
  device_uuid: string;
  device_type?: number;
  device_name?: string | null;
  app_version?: string;
};

const DEVICE_TYPES = ['DEVICE_NONE', 'DEVICE_ANDROID', 'DEVICE_IOS', 'DEVICE_WEB'];

/** A fresh token set. Earlier tokens of the session stay valid. */
export function giveTokens(state: State, session: Session, pointId?: number) {
  const give = (kind: Token['kind']) => {
    const text = `${kind}-${pointId ?? 'any'}-${randomUUID()}`;
    state.tokens.set(text, { kind, session, pointId });
    // The application sends only what stands before the ";".
    return { token: kind === 'refresh' ? text : `${text};v1` };
  };
  return { access: give('access'), refresh: give('refresh'), ws_access: give('ws') };
}

/** Signs a phone in; an unknown one becomes a user without roles. */
export function openSession(state: State, phone: number, deviceUuid = '', device?: Parameters<typeof addSession>[2]) {
  const user = userByPhone(state, phone) ?? addUser(state, phone, '');
  return giveTokens(state, addSession(user, deviceUuid, device));
}

/** The text of the QR code on a device that waits to be signed in. It holds until it is used. */
export function signInQr(state: State) {
  state.qrSignIn ??= { code: randomUUID().slice(0, 8), device_uuid: randomUUID(), request_id: String(nextId(state)) };
  return JSON.stringify(state.qrSignIn);
}

export const signIn = [
  openRoute<{ phone: unknown }>('POST auth /api/v1/login', ({ state, body: { phone } }) => {
    if (typeof phone !== 'number' || String(phone).length < 11) return refuse(400, 'Неверный номер телефона');
    const token = randomUUID();
    state.logins.set(token, phone);
    const { code, codeInAnswer } = state.signIn;
    return { data: token, code_length: code.length, code: codeInAnswer ? code : undefined };
  }),

  openRoute<CodeCheck>('POST auth /api/v1/validate', ({ state, body }) => {
    const phone = state.logins.get(body.token) ?? refuse(400, 'Запросите код подтверждения ещё раз');
    if (body.code !== state.signIn.code) refuse(400, 'Неверный код подтверждения');
    state.logins.delete(body.token);
    return openSession(state, phone, body.device_uuid, {
      device_type: DEVICE_TYPES[body.device_type ?? 0] ?? 'DEVICE_NONE',
      device_name: body.device_name ?? '',
      app_version: body.app_version ?? '',
    });
  }),

  route<QrSignIn>('POST auth /api/v1/qr/validate', ({ state, user, body }) => {
    if (!isDeepStrictEqual({ ...body }, state.qrSignIn)) refuse(400, 'QR-код устарел');
    state.qrSignIn = undefined;
    openSession(state, user.record.phone, body.device_uuid);
  }),

  openRoute<{ token: string }>('POST auth /api/v1/refresh', ({ state, body }) => {
    const { session, pointId } = validToken(state, 'refresh', body.token) ?? refuse(401, 'Сессия завершена');
    return giveTokens(state, session, pointId);
  }),

  openRoute('POST auth /api/v1/logout', ({ state, headers }) => {
    const { session } = validToken(state, 'access', headers['x-token']) ?? refuse(401, 'Требуется авторизация');
    session.active = false;
  }),
];
