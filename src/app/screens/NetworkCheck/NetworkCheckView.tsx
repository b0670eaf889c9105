import { TroublePage } from '#/ui/TroublePage/TroublePage';
import { useTranslate } from '#/i18n/translate';

interface NetworkCheckViewProps {
  onPressAgain: () => void;
}

export function NetworkCheckView({ onPressAgain }: NetworkCheckViewProps) {
  const translate = useTranslate();
  return (
    <TroublePage
      image="station"
      header={translate('network.error.header')}
      description={translate('network.error.description')}
      onPress={onPressAgain}
    />
  );
}
