/*
 * Holds the default looks of a dialog: a sheet for its inner parts and, apart from it, the style
 * of the box. What differs on televisions is chosen once, as the module loads.
 */
import { StyleSheet } from 'react-native';
import { isFactorTv } from '../../runtime/flags';

/**
 * The margin of -5 on `buttonsContainer` takes back the 5 around each button, so that the outer
 * ones line up with the texts.
 */
const sheet = StyleSheet.create({
  flex1: { flex: 1 },
  flex2: { flex: 2 },
  container: { alignItems: 'center', justifyContent: 'center', flex: 1 },
  dismissOverlay: { height: '100%', width: '100%', position: 'absolute' },
  contentContainer: { flex: 3, padding: 20 },
  heading: { fontSize: isFactorTv ? 55 : 30, color: 'white', fontWeight: 'bold' },
  description: {
    fontSize: isFactorTv ? 30 : 15,
    marginTop: 10,
    marginBottom: 10,
    color: 'white',
  },
  buttonsContainer: { flex: 1, justifyContent: 'flex-end', margin: -5 },
  buttonRowContainer: { flexDirection: 'row' },
  button: { paddingVertical: 12, borderRadius: 10, margin: 5, borderWidth: 2 },
  buttonText: { textAlign: 'center', fontSize: 16, fontWeight: '500' },
});

export type DialogSheet = typeof sheet;

/**
 * Dialog calls its `styles` at each render; this one returns the same object each time.
 */
export const getDialogStyles = (): DialogSheet => sheet;

/** White texts and the buttons' blue, darker on televisions, can both be read on these grounds. */
export const { box: getContainerStyle } = StyleSheet.create({
  box: isFactorTv
    ? { height: '60%', width: '25%', backgroundColor: '#7e93a8' }
    : { height: '70%', width: '80%', backgroundColor: '#1c2126' },
});
