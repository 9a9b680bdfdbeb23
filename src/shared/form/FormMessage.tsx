import { type ComponentProps, use, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { InfoBox } from '@/ui';
import { ShowTopContext } from './FormScroll';

interface FormMessageProps extends ComponentProps<typeof InfoBox> {
  /** The same answer may come again. */
  isBusy?: boolean;
  /** Leaves its place empty, so that the field with the caret stays where it is. */
  isOutdated?: boolean;
}

/** Stands above the fields, and comes into sight for who has pressed a button far below. */
export function FormMessage({ isBusy = false, isOutdated = false, ...box }: FormMessageProps) {
  const { message } = box;
  const showTop = use(ShowTopContext);
  const show = useEffectEvent(() => showTop());
  useEffect(() => {
    if (message && !isBusy && !isOutdated) show();
  }, [message, isBusy, isOutdated]);
  if (!isOutdated) return <InfoBox {...box} />;
  return (
    <View aria-hidden style={{ opacity: 0 }}>
      <InfoBox {...box} />
    </View>
  );
}
