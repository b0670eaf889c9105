/** Questions on one subject. */
export interface FaqGroup {
  questionGroupTitle: string;
  /** The address of a picture, or the name of an icon. */
  iconUrl: string;
  questions: FaqQuestion[];
}

export interface FaqQuestion {
  questionText: string;
  answer: string;
}
