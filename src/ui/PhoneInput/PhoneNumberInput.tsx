import { useState } from 'react';
import { Image, Keyboard, StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useOnOpen } from '../Screen/useOnOpen';

import { CustomBottomSheet } from '../BottomSheet/CustomBottomSheet';
import { Icon } from '../Icon/Icon';
import { Input, type InputProps } from '../Input/Input';
import { CustomText } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { WheelPicker } from '../WheelPicker/WheelPicker';
import { type CallingCodeEntry, countryCallingCodes } from './countries';

interface PhoneNumberInputProps extends InputProps {
  /** Of the country until somebody picks one, such as "+90". It counts only together with its short code. */
  countryCode?: string;
  countryShortCode?: string;
  /** Leaves the country as it is. */
  onlyTR?: boolean;
  /** Called with the calling code and the short code, for the first country too. */
  onChangeCountry?: (callingCode: string, code: string) => void;
}

/** A field for a phone number, with its country apart: the text is the number as it was typed. */
export function PhoneNumberInput({
  countryCode,
  countryShortCode,
  onlyTR = false,
  onChangeCountry,
  ...inputProps
}: PhoneNumberInputProps) {
  const t = useTranslate();
  const [chosen, setChosen] = useState<number>();
  const index = chosen ?? indexOfCountry(countryCode, countryShortCode);
  const country = countryCallingCodes[index];

  const report = (entry?: CallingCodeEntry) => {
    if (entry) onChangeCountry?.(entry.callingCode, entry.code);
  };
  // A form knows no country until it hears of one.
  useOnOpen(() => report(country));

  const openPicker = () => {
    Keyboard.dismiss();
    CustomBottomSheet.show({
      snapPoints: [315],
      children: (
        <WheelPicker
          title={t('phoneNumberInput.countryCode')}
          data={rows}
          alignItems="flex-start"
          initialIndex={index}
          onSelectedValue={(picked) => {
            setChosen(picked);
            report(countryCallingCodes[picked]);
          }}
        />
      ),
    });
  };

  return (
    <Input
      keyboardType="phone-pad"
      showMaxLength={false}
      maxLength={country?.maxLength}
      leftIcon={() => (
        <Touchable
          disabled={onlyTR || inputProps.editable === false}
          onPress={openPicker}
          accessibilityLabel={`${t('phoneNumberInput.countryCode')}, ${country?.callingCode}`}
          style={styles.country}
        >
          <Image source={country?.flag} style={styles.flag} />
          <Icon source="caret_down" color="BW-smoke" />
          <CustomText typography="Headline2I" weight="bold" color="BW-jet">
            {country?.callingCode}
          </CustomText>
        </Touchable>
      )}
      {...inputProps}
    />
  );
}

/** Countries may share a calling code, so one counts only with its short code. */
function indexOfCountry(callingCode?: string, code?: string): number {
  const index = countryCallingCodes.findIndex(
    (country) => country.callingCode === callingCode && country.code === code,
  );
  return index === -1
    ? countryCallingCodes.findIndex((country) => country.callingCode === '+90')
    : index;
}

const rows = countryCallingCodes.map(({ callingCode, name, flag }) => ({
  title: `${callingCode} ${name}`,
  value: callingCode,
  image: flag,
}));

const styles = StyleSheet.create({
  country: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flag: { width: 20, height: 20, borderRadius: 10, resizeMode: 'contain' },
});
