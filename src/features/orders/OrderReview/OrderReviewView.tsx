import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CheckBox } from '#/ui/CheckBox/CheckBox';
import { FormPage } from '#/ui/Form/FormPage';
import { Input } from '#/ui/Input/Input';
import { Row } from '#/ui/Row/Row';
import { Body, Label } from '#/ui/Text/Text';
import { ToastBase } from '#/ui/Toast/ToastBase';

import type { RatingQuestion } from '../data/rating';
import { cardStyles } from '../OrderCards/cardStyles';
import { Rating } from '../Rating/Rating';
import { RatingHeading } from '../Rating/RatingHeading';
import type { feedbackTo } from '../rules/rating';

interface OrderReviewViewProps {
  /** With what was answered so far. */
  questions: RatingQuestion[];
  /** Once every question has its stars. */
  feedback?: ReturnType<typeof feedbackTo>;
  commentValue: string;
  setCommentValue: (comment: string) => void;
  handleRatingChange: (question: RatingQuestion, point: number) => void;
  handleCheckBoxChange: (question: RatingQuestion, complaint: string) => void;
  isSending: boolean;
  handleButtonPress: () => void;
}

export function OrderReviewView({
  questions,
  feedback,
  commentValue,
  setCommentValue,
  handleRatingChange,
  handleCheckBoxChange,
  isSending,
  handleButtonPress,
}: OrderReviewViewProps) {
  const t = useTranslate();
  return (
    <FormPage
      button={{
        text: t('orderReview.buttonText'),
        disabled: isSending,
        onPress: handleButtonPress,
      }}
    >
      <RatingHeading />
      {questions.map((question, index) => (
        <Question
          key={question.code ?? index}
          question={question}
          onRate={(point) => handleRatingChange(question, point)}
          onToggle={(complaint) => handleCheckBoxChange(question, complaint)}
        />
      ))}
      {feedback && (
        <ToastBase type={feedback.type} icon={feedback.icon} text={t(feedback.textKey)} />
      )}
      <Input
        multiline
        placeholder={t('orderRate.commentTitle')}
        value={commentValue}
        onChangeText={setCommentValue}
        maxLength={100}
      />
    </FormPage>
  );
}

interface QuestionProps {
  question: RatingQuestion;
  onRate: (point: number) => void;
  onToggle: (complaint: string) => void;
}

/** Less than five stars have a reason. */
function Question({ question, onRate, onToggle }: QuestionProps) {
  const { point = 0, details = [], pointInfoV2SubDetail = [] } = question;
  const title = question.title ?? question.question ?? '';
  const chosen = pointInfoV2SubDetail.map(({ name }) => name);
  return (
    <View style={styles.question}>
      <Row gap={8} style={cardStyles.apart}>
        <Label style={cardStyles.text}>{title}</Label>
        <Rating label={title} defaultRating={point} onChangeRating={onRate} />
      </Row>
      {point > 0 && point < 5 && (
        <>
          <Body>{question.question}</Body>
          <View style={[cardStyles.box, styles.complaints]}>
            {details.map((complaint) => (
              <CheckBox
                key={complaint}
                title={complaint}
                weight="regular"
                checked={chosen.includes(complaint)}
                onChange={() => onToggle(complaint)}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  complaints: { gap: 16 },
});
