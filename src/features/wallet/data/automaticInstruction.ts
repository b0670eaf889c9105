import { withQuery } from '#/services/endpoints/apiPath';
import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, refreshAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { EmptyBody } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';

/** Loads the wallet from a saved card whenever the balance falls below the minimum. Amounts are lira. */
export interface AutomaticTopUpInstruction {
  id: string;
  cardToken: string;
  minimumBalance: number;
  topupAmount: number;
  customerName: string;
}

/** The user's one instruction; an empty record when there is none. */
export const automaticInstruction = answerQuery<Partial<AutomaticTopUpInstruction> | null>({
  queryKey: walletKeyFactory.walletAutomaticInstruction(),
  method: RequestMethodEnum.POST,
  path: `${PaymentEndpointEnum.automaticInstruction}/list`,
});

export const useWalletAutomaticInstructionQuery = ({ enabled = true } = {}) =>
  useFetchByQuery({ ...automaticInstruction, enabled });

/** Whoever has gone back meanwhile looks at the instruction of before. */
const onSettled = () => refreshAnswer(automaticInstruction);

export interface CreateInstructionBody extends Omit<AutomaticTopUpInstruction, 'id'> {
  customerEmail?: string;
  customerPhone?: string;
  walletNumber?: string;
}

export const useWalletCreateAutomaticInstructionMutation = () =>
  useFetchByMutation<unknown, CreateInstructionBody>({
    method: RequestMethodEnum.POST,
    path: `${PaymentEndpointEnum.automaticInstruction}/create`,
    mutationKey: walletKeyFactory.createAutomaticInstruction(),
    onSettled,
  });

export const useWalletUpdateAutomaticInstructionMutation = () =>
  useFetchByMutation<unknown, CreateInstructionBody & { id: string }>({
    method: RequestMethodEnum.PUT,
    path: `${PaymentEndpointEnum.automaticInstruction}/update`,
    mutationKey: walletKeyFactory.updateAutomaticInstruction(),
    onSettled,
  });

export const useWalletDeleteAutomaticInstructionMutation = ({
  instructionId,
}: {
  instructionId: string | undefined;
}) =>
  useFetchByMutation<unknown, EmptyBody>({
    method: RequestMethodEnum.DELETE,
    path: withQuery(`${PaymentEndpointEnum.automaticInstruction}/delete`, { id: instructionId }),
    mutationKey: walletKeyFactory.deleteAutomaticInstruction(),
    onSettled,
  });
