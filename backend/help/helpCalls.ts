/*
 * Answers a guest's GET request with the whole FAQ list.
 */
import { call } from '../core/call';
import { FAQ } from './faq';

export const helpCalls = [call('GET', 'mv/user/api/v1/faq', 'guest', () => FAQ)];
