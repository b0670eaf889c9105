import { isAxiosError } from 'axios';

import { ResponseStatusEnum } from '#/services/endpoints/endpoints';

export const isUnauthorised = (error: unknown): boolean =>
  isAxiosError(error) && error.response?.status === ResponseStatusEnum.Error401;
