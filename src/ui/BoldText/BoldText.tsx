import { CustomText, type CustomTextProps } from '../Text/Text';

interface BoldTextProps extends Omit<CustomTextProps, 'children' | 'style'> {
  /** Each "**" switches bold on or off. */
  text?: string;
}

/** A paragraph with bold parts. */
export const BoldText = ({ text = '', ...rest }: BoldTextProps) => (
  <CustomText {...rest}>
    {text.split('**').map((segment, index) =>
      index % 2 === 0 ? (
        segment
      ) : (
        <CustomText key={index} weight="bold" decoration={rest.decoration}>
          {segment}
        </CustomText>
      ),
    )}
  </CustomText>
);
