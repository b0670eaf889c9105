import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import type { Merchant } from '#/services/channel/merchant';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';

import type { FaqQuestion } from '../data/faq';
import { Accordion } from './Accordion';

interface FaqDetailViewProps {
  questions: FaqQuestion[];
  merchant: Merchant;
}

export function FaqDetailView({ questions, merchant }: FaqDetailViewProps) {
  const t = useTranslate();
  const [openIndex, setOpenIndex] = useState(-1);

  if (questions.length === 0) {
    return (
      <EmptyPage
        icon={{ source: 'search2', size: { width: 48, height: 48 } }}
        title={t('help.center.faq.search.noResult')}
        merchant={merchant}
      />
    );
  }
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      {questions.map(({ questionText, answer }, index) => (
        <Accordion
          key={index}
          title={questionText}
          content={answer}
          isOpen={index === openIndex}
          onPress={() => setOpenIndex(index === openIndex ? -1 : index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
