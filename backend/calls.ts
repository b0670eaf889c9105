import { sessionCalls } from './accounts/sessionCalls';
import type { Call } from './core/call';
import { bankCalls } from './payments/bankCalls';
import { tenantCalls } from './tenant/calls';

/** Every call that this back end answers. Where two patterns fit a path, the first one wins. */
export const calls: Call[] = [...sessionCalls, ...tenantCalls, ...bankCalls];
