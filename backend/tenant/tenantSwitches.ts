import type { AppSettings } from '../../src/services/appSettings/appSettings';
import type { Backend } from '../createBackend';
import { refuse } from '../core/call';
import { type Fields, isRecord } from '../core/fields';

export const tenantSwitches = {
  /** Closes a sales channel or opens it again: {"code": "QR", "isActive": false}. */
  channel: ({ world }: Backend, body: Fields) => {
    const code = body.text('code');
    const channel = world.tenant.salesChannels.find((one) => one.salesChannelCode === code);
    if (!channel) refuse(404, 'ChannelNotFound');
    channel.isActive = body.flag('isActive');
  },

  /** Changes the app settings where it names them: {"generalSettings": {"isRewardCenterOpen": true}}. */
  'app-settings': ({ world }: Backend, body: Fields) => {
    world.tenant.appSettings = merged(world.tenant.appSettings, body.all()) as AppSettings;
  },
};

/** Records are laid over each other; everything else, lists included, is replaced. */
function merged(old: unknown, changes: unknown): unknown {
  if (!isRecord(old) || !isRecord(changes)) return changes;
  const changed = Object.entries(changes).map(([name, value]) => [name, merged(old[name], value)]);
  return { ...old, ...Object.fromEntries(changed) };
}
