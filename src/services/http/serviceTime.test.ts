import type { AxiosResponse } from 'axios';

import { responseSuccessInterceptor } from './interceptors';
import { noteServiceTime, serviceTime } from './serviceTime';

const HOUR = 3_600_000;

test.each([
  ['a gateway’s page', '<html>Welcome</html>', {}],
  ['an answer out of a cache', { data: 1 }, { age: '3600' }],
])('%s does not put the clock back', (_, data, more) => {
  noteServiceTime(new Date());
  const headers = { date: new Date(Date.now() - HOUR).toUTCString(), ...more };
  const response = { data, headers, config: { headers: {} }, status: 200 };
  try {
    responseSuccessInterceptor(response as unknown as AxiosResponse);
  } catch {
    // A page is no answer.
  }
  expect(Math.abs(serviceTime() - Date.now())).toBeLessThan(2000);
});
