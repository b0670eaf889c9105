import type { TypographyName } from '../theme/typography';
import { CustomText, type CustomTextProps } from './Text';

interface TitledTextProps extends Pick<CustomTextProps, 'textAlign' | 'numberOfLines'> {
  title?: string;
  text?: string;
  titleSize?: TypographyName;
  textSize?: TypographyName;
}

/** A bold title, and beneath it what there is to say. The column that holds both sets their distance. */
export const TitledText = ({
  title,
  text,
  titleSize = 'Subtitle1',
  textSize = 'Subtitle1',
  ...both
}: TitledTextProps) => (
  <>
    <CustomText {...both} typography={titleSize} weight="bold" color="BW-jet">
      {title}
    </CustomText>
    {!!text && (
      <CustomText {...both} typography={textSize} color="BW-stone">
        {text}
      </CustomText>
    )}
  </>
);
