import { isFailedType } from '../marking/typesContent';
import { loginStatusStyles as styles } from './loginStatusStyles';

/** The layout of one card of a group's result: a card that stands alone spreads over the screen. */
export function getStyles(types: readonly string[], type: string) {
  if (types.length <= 1)
    return {
      containerStyle: styles.container,
      addTopMargin: styles.topMargin16,
      retakeBtnStyle: styles.retakeBtn,
      addSiteViewStyles: [styles.siteView, styles.topMargin76],
      addBottomMargin: styles.bottomMargin56,
      reTryBtnStyle: styles.retryBtn,
      backBtnStyle: styles.backBtn,
    };
  const isPlain = isFailedType(type) && type !== 'FACE_NOT_FOUND';
  return {
    containerStyle: isPlain ? styles.container : [styles.container, styles.spread],
    addTopMargin: styles.topMargin32,
    retakeBtnStyle: [styles.retakeBtn, styles.bottomMargin16, styles.inFlow],
    addSiteViewStyles: styles.siteView,
    addBottomMargin: { marginTop: 0 },
    reTryBtnStyle: [styles.retryBtn, styles.bottomMargin16],
    backBtnStyle: [styles.backBtn, styles.bottomMargin16],
  };
}

/** Stacks pictures from left to right, the first on top. Positions count from 1. */
export const getShiftingStyles = (count: number, position: number) => ({
  zIndex: count - position,
  left: (Math.round(count / 2) - position) * 20,
});
