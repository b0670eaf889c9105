import { cleanup } from '@testing-library/react';

import { forgetRecorded } from '#/platform/recorder';
import { queryClient } from '#/services/query/queryClient';

afterEach(() => {
  cleanup();
  queryClient.clear();
  localStorage.clear();
  sessionStorage.clear();
  forgetRecorded();
});
