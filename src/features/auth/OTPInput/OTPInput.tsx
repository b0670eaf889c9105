import { useEffect, useEffectEvent, useRef, useState } from 'react';
// A box for one digit has neither label nor clear icon.
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { StyleSheet, TextInput, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { onSms } from '#/platform/smsCodes';
import { getColorsByVariant } from '#/ui/Input/inputColors';
import { colors } from '#/ui/theme/colors';
import { FontNamesEnum } from '#/ui/theme/typography';

import { useOpeningFocus } from '../useOpeningFocus';

interface OTPInputProps {
  pinCount?: number;
  /** The code, kept by the owner. An empty one leaves the boxes as they are. */
  value: string;
  /** Receives what the boxes show, read from left to right, after each change. */
  onChangeText: (code: string) => void;
  isErrored?: boolean;
  /** Each change to true waits for the next message with a code anew. */
  restartOtpListener?: boolean;
}

/** A row of boxes for the digits of a one-time code. */
export function OTPInput({
  pinCount = 6,
  value,
  onChangeText,
  isErrored = false,
  restartOtpListener = false,
}: OTPInputProps) {
  const t = useTranslate();
  const { boxes, write } = useBoxes(pinCount, value, onChangeText);
  const { isFocused, onFocus, onBlur } = useRowFocus();
  const fields = useRef<(TextInput | null)[]>([]);
  const paste = useRef<Paste>(undefined);
  const look = getColorsByVariant(isFocused, isErrored, true, 'input');

  const focus = (index: number) =>
    fields.current[Math.min(Math.max(index, 0), pinCount - 1)]?.focus();

  const callOffOpening = useOpeningFocus(() => focus(0));
  useEffect(() => () => clearTimeout(paste.current?.timer), []);

  useSms(restartOtpListener, (message) => {
    const [code] = /\d{6}/.exec(message) ?? [];
    if (!code) return;
    write(0, [...code]);
    focus(code.length - 1);
  });

  const spread = () => {
    const { from = 0, digits = '' } = paste.current ?? {};
    paste.current = undefined;
    write(from, [...digits]);
    focus(from + digits.length);
  };

  const type = (index: number, text: string) => {
    const digits = newDigits(text, boxes[index], boxes[index + 1]);
    if (paste.current) {
      // Typed before the paste has been spread: it goes on behind it.
      const before = paste.current.box === index ? '' : paste.current.digits;
      paste.current.digits = before + digits;
    } else if (digits.length > 1) {
      // A whole code takes the whole row, whatever stands in it and wherever it arrives.
      const from = digits.length === pinCount ? 0 : index;
      paste.current = { box: index, from, digits, timer: setTimeout(spread, 100) };
    } else {
      write(index, [digits]);
      if (digits === '') focus(index - 1);
      else if (index < pinCount - 1) focus(index + 1);
      else fields.current[index]?.blur();
    }
  };

  return (
    <View style={styles.row}>
      {boxes.map((digit, index) => (
        <TextInput
          key={index}
          ref={(field) => {
            fields.current[index] = field;
          }}
          value={digit}
          onChangeText={(text) => type(index, text)}
          onKeyPress={(event) => {
            if (event.nativeEvent.key !== 'Backspace' || digit !== '' || index === 0) return;
            // Browsers delete in the field that has the focus after this.
            event.preventDefault();
            focus(index - 1);
          }}
          onFocus={() => {
            callOffOpening();
            onFocus();
          }}
          onBlur={onBlur}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          autoCorrect={false}
          selectTextOnFocus
          allowFontScaling={false}
          aria-label={`${t('otp.header')} ${index + 1}/${pinCount}`}
          aria-invalid={isErrored}
          style={[styles.box, { color: look.textColor, borderColor: look.borderColor }]}
        />
      ))}
    </View>
  );
}

/** What was typed beside the digit of a full box replaces it. */
function newDigits(text: string, digit = '', next?: string): string {
  const digits = text.replace(/\D/g, '');
  if (!digit || digits.length !== 2) return digits;
  // Quick fingers type the next digit before the next box has the focus.
  const isForNext = next === '' && digits.startsWith(digit);
  return isForNext ? digits : digits.replace(digit, '');
}

/** Several digits at once, which are spread over the row when the field has settled. */
interface Paste {
  /** Where it arrived, and from where on it is written. */
  box: number;
  from: number;
  digits: string;
  timer: ReturnType<typeof setTimeout>;
}

/** The digit of each box, or nothing. */
function useBoxes(count: number, value: string, onChangeText: (code: string) => void) {
  const [boxes, setBoxes] = useState(() => boxesOf(count, value));
  // Digits may follow each other faster than they are drawn. Nothing has been reported yet.
  const latest = useRef<string[]>([]);

  const show = (next: string[]) => {
    latest.current = next;
    setBoxes(next);
    onChangeText(next.join(''));
  };
  const follow = useEffectEvent(() => {
    const isNewCode = value !== '' && value !== latest.current.join('');
    if (isNewCode || latest.current.length !== count) show(boxesOf(count, value));
  });
  useEffect(() => follow(), [value, count]);

  return {
    boxes,
    write: (from: number, digits: string[]) =>
      show(latest.current.map((digit, index) => digits[index - from] ?? digit)),
  };
}

const boxesOf = (count: number, code: string) =>
  Array.from({ length: count }, (_, index) => code[index] ?? '');

/** The row keeps the look of a focused field while the focus moves from box to box. */
function useRowFocus() {
  const [isFocused, setIsFocused] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  return {
    isFocused,
    onFocus: () => {
      clearTimeout(leaving.current);
      setIsFocused(true);
    },
    onBlur: () => {
      clearTimeout(leaving.current);
      leaving.current = setTimeout(() => setIsFocused(false), 200);
    },
  };
}

/** A message may take its time: once begun, listening goes on until the screen closes. */
function useSms(restart: boolean, onMessage: (message: string) => void) {
  const stop = useRef<() => void>(undefined);
  const receive = useEffectEvent(onMessage);

  useEffect(() => {
    if (!restart) return;
    stop.current?.();
    stop.current = onSms((message) => receive(message));
  }, [restart]);
  useEffect(() => () => stop.current?.(), []);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 4, paddingVertical: 24 },
  box: {
    flexBasis: 44,
    flexShrink: 1,
    minWidth: 0,
    height: 44,
    padding: 0,
    borderWidth: 2,
    borderRadius: 8,
    fontSize: 20,
    fontFamily: FontNamesEnum.bold,
    textAlign: 'center',
    backgroundColor: colors['BW-white'],
    // The border shows the focus, so the browser's own frame goes.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
