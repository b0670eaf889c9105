import { RadioBox } from '#/ui/RadioBox/RadioBox';

import type { FilterOption } from '../rules/filterOptions';
import { FilterRow, FilterSection } from './FilterSection';

interface ReviewAndArrangementFilterProps {
  title: string;
  data: FilterOption[];
  selectedValue: number;
  setSelectedValue: (value: number) => void;
}

/** Options of which one holds. */
export const ReviewAndArrangementFilter = ({
  title,
  data,
  selectedValue,
  setSelectedValue,
}: ReviewAndArrangementFilterProps) => (
  <FilterSection title={title}>
    {data.map(({ value, option }) => (
      <FilterRow
        key={value}
        text={option}
        box={
          <RadioBox
            checked={value === selectedValue}
            onChange={() => setSelectedValue(value)}
            accessibilityLabel={option.trim()}
          />
        }
      />
    ))}
  </FilterSection>
);
