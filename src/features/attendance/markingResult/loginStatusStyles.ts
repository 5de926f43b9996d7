/*
 * Styles for the result cards, shared by the single-face and the group layout. Entries are meant
 * to be combined in style arrays, where a later one wins: `inFlow` put after `retakeBtn` brings
 * that absolutely placed button back into the normal flow. The profile circles work in pairs:
 * `overlapProfile` is moved by `size[15]` from the left and `emptyProfile` by the same amount from
 * the right, so two of them side by side in that order slide over each other, with the first on
 * top through its `zIndex`.
 */
import { StyleSheet } from 'react-native';
import { colors, font, size } from '@/ui/theme';
import { circle } from '../shared/circle';

/**
 * Without `as const` both values would widen to `string`, and the style entries that spread this
 * would no longer fit React Native's style types.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** The cards that tell the result of a capture, of one face or of a group. */
export const loginStatusStyles = StyleSheet.create({
  container: { flexGrow: 1, justifyContent: 'center', backgroundColor: colors.white },
  spread: { justifyContent: 'space-between' },
  topMargin16: { marginTop: size[16] },
  topMargin32: { marginTop: size[32] },
  topMargin76: { marginTop: size[76] },
  bottomMargin16: { marginBottom: size[16] },
  bottomMargin56: { marginBottom: size[56] },
  siteView: {
    alignItems: 'center',
    marginTop: size[16],
    paddingVertical: size[16],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.fadeNavyBlue,
  },

  greenText: { color: colors.successGreen, textAlign: 'center' },
  redText: { color: colors.redSixty, textAlign: 'center' },
  retryText: { color: colors.white, ...font.interMed },
  retakeText: { color: colors.primaryBlue, ...font.interMed },

  retakeBtn: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    marginTop: size[8],
    marginBottom: size[32],
  },
  inFlow: { position: 'relative' },
  retryBtn: {
    ...centred,
    flexDirection: 'row',
    alignSelf: 'stretch',
    marginHorizontal: size[16],
    marginBottom: size[16],
    paddingVertical: size[12],
    borderRadius: size[8],
    backgroundColor: colors.primaryBlue,
  },
  backBtn: { ...centred, flexDirection: 'row', marginBottom: size[8] },

  profilePic: circle(size[128]),
  checkbox: { ...circle(size[32]), position: 'absolute', top: 0, right: 0 },
  overlapProfile: { ...circle(size[120]), left: size[15], zIndex: 1, borderWidth: 5, borderColor: colors.white },
  emptyProfile: { ...circle(size[120]), right: size[15] },

  profileIcon: circle(size[54]),
  checkIcon: { ...circle(size[20]), position: 'absolute', right: -size[4], bottom: -size[4] },
  groupOverlapProfile: { ...circle(size[54]), borderWidth: 3, borderColor: colors.white },
  groupEmptyProfile: circle(size[48]),
});
