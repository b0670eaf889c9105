import { HelpCenterEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

/** Questions on one subject. */
export interface FaqGroup {
  questionGroupTitle: string;
  /** The address of a picture, or the name of an icon. */
  iconUrl?: string;
  questions: FaqQuestion[];
}

export interface FaqQuestion {
  questionText?: string;
  answer?: string;
}

const FAQ_KEY = 'FAQ_KEY';

export const faqKeyFactory = { all: [FAQ_KEY], getFaq: () => [FAQ_KEY, FAQ_KEY] } as const;

export const useFaqQuery = () =>
  useFetchByQuery<FaqGroup[]>({
    needs: ['questionGroupTitle', 'questions'],
    queryKey: faqKeyFactory.getFaq(),
    path: HelpCenterEndpointEnum.helpCenterFaq,
  });
