import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import type { Fields } from '../core/fields';

export const tenantSwitches = {
  /** Closes a sales channel or opens it again: {"code": "QR", "isActive": false}. */
  channel: ({ world }: Backend, body: Fields) => {
    const code = body.text('code');
    const channel = world.tenant.salesChannels.find((one) => one.salesChannelCode === code);
    if (!channel) refuse(404, 'ChannelNotFound');
    channel.isActive = body.flag('isActive');
  },
};
