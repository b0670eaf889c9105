/*
 * Lists the campaign's terms as collapsible entries inside one outer collapsible block. The outer
 * block starts open and the entries start closed. Closing the outer block unmounts the entries, so
 * they are all closed again when it reopens.
 */
import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Card } from '#/ui/Card/Card';
import { Body } from '#/ui/Text/Text';

import type { Campaign } from '../data/campaign';
import { Collapse } from './Collapse';

/** What people ask about a campaign. */
export function QuestionsCard({ terms = [] }: { terms?: Campaign['campaignTerms'] }) {
  // The index is part of each key because header names may be missing or repeat; two entries
  // without a name get the keys "0 " and "1 ".
  const translate = useTranslate();
  return (
    <Card style={styles.card}>
      <Collapse
        title={translate('campaign.question')}
        titleProps={{ typography: 'Headline2', weight: 'bold' }}
        initialValue
      >
        {terms.map(({ headerName = '', description }, index) => (
          <Collapse key={`${index} ${headerName}`} title={headerName}>
            <Body style={styles.answer}>{description}</Body>
          </Collapse>
        ))}
      </Collapse>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 4 },
  answer: { paddingBottom: 12 },
});
