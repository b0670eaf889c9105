/*
 * Lays out one recorded request as a column of titled sections, below a button that shares it as a
 * cURL line. Short facts always show, while headers and bodies unfold on a press. Headers and
 * bodies become text here, masked by the helpers in logText, so a section shows and shares the
 * same string.
 */
import { StyleSheet, View } from 'react-native';

import type { DiagnosticLogEntry } from '#/services/http/diagnosticLog';
import { Button } from '#/ui/Button/Button';

import { diagnosticFormatDate } from './diagnosticText';
import { LogAccordionItem } from './LogAccordionItem';
import { curlText, jsonText, requestBodyText } from './logText';
import { shareQuietly } from './shareQuietly';

interface LogDetailsProps {
  item: DiagnosticLogEntry;
}

/**
 * The error sections depend on isError, not on the status number. Once the flag is set both
 * appear, and a missing code or message leaves its section blank.
 */
export const LogDetails = ({ item }: LogDetailsProps) => (
  <View style={styles.details}>
    <Button
      size="small"
      color="primary"
      text="cURL Share"
      onPress={() => shareQuietly(curlText(item))}
    />
    {item.screen !== '' && <LogAccordionItem title="Screen" content={item.screen} />}
    <LogAccordionItem title="Time" content={diagnosticFormatDate(item.time, 'long')} />
    <LogAccordionItem title="Base URL" content={item.baseURL} />
    <LogAccordionItem title="Path URL" content={item.url} />
    {item.isError && (
      <>
        <LogAccordionItem title="Error Code" content={item.errorCode ?? ''} />
        <LogAccordionItem title="Error Message" content={item.errorMessage ?? ''} />
      </>
    )}
    <LogAccordionItem isAccordion title="Request Header" content={jsonText(item.request.headers)} />
    <LogAccordionItem
      isAccordion
      title="Request Body"
      content={requestBodyText(item.request.body)}
    />
    <LogAccordionItem
      isAccordion
      title="Response Header"
      content={jsonText(item.response.headers)}
    />
    <LogAccordionItem isAccordion title="Response Body" content={jsonText(item.response.body)} />
  </View>
);

const styles = StyleSheet.create({ details: { gap: 8, paddingBottom: 16 } });
