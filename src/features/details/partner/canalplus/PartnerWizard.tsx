import { StyleSheet, View } from 'react-native';
import { ModalHeader, Wizard } from '@/ui';

type PartnerWizardProps = Required<Parameters<typeof Wizard>[0]>;

const styles = StyleSheet.create({ close: { position: 'absolute', top: 0, right: 0 } });

/** Tells how to get the partner's app. The slides themselves need not offer a way back. */
export const PartnerWizard = ({ data, close }: PartnerWizardProps) => (
  <>
    <Wizard data={data} close={close} />
    <View style={styles.close}>
      <ModalHeader onPress={close} />
    </View>
  </>
);
