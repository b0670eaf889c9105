import { call, refuse } from '../core/call';

const AUTH = 'mv/user/api/v1/auth';

export const sessionCalls = [
  call('POST', `${AUTH}/generate-public-token`, 'anyone', ({ body, world }) => {
    const deviceId = body.text('deviceUniqueId');
    if (!deviceId) refuse(400, 'DeviceUniqueIdRequired');
    return { token: world.sessions.openGuest(deviceId) };
  }),

  call('POST', `${AUTH}/refresh-token`, 'anyone', ({ body, world }) => {
    const pair = world.sessions.renew(body.text('token'), body.text('deviceUniqueId'));
    return pair ?? refuse(401);
  }),

  call('POST', 'mv/user/api/v1/user/logout', 'user', ({ session, world }) => {
    world.sessions.closeDevice(session.userId, session.deviceId);
    return null;
  }),
];
