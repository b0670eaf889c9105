import type { FaqGroup, FaqQuestion } from '../data/faq';

/** The questions of one group whose text or answer holds what is searched for. */
export function findQuestions(groups: FaqGroup[], title: string, search: string): FaqQuestion[] {
  const wanted = search.toLowerCase();
  const matches = ({ questionText, answer }: FaqQuestion) =>
    [questionText, answer].some((text) => text?.toLowerCase().includes(wanted));

  return (
    groups
      .filter(({ questionGroupTitle }) => questionGroupTitle === title)
      .map(({ questions }) => questions.filter(matches))
      // Several groups may have the same title.
      .find((questions) => questions.length > 0) ?? []
  );
}
