/*
 * Describes the loading placeholders as plain data: a table from type to a tree of boxes, which
 * `SkeletalLoader` draws. Small helpers build the styles that the trees share. A box's name links
 * it to the counts a screen passes in and also becomes its test ID, so renaming one affects
 * callers and tests alike.
 */
import type { ViewStyle } from 'react-native';
import { colors, size, type SizeStep } from '@/ui/theme';

/** A box with what lies in it. A named one is drawn as often as the screen asks for, else `count` times (1). */
export interface SkeletonBox {
  /**
   * An empty style makes a box that only groups others and shows nothing itself.
   */
  style: ViewStyle;
  /**
   * Boxes with the same name in one tree all take the same count.
   */
  name?: string;
  /**
   * With 0 the box stays out until a screen asks for it, as the content line of `image` does: {
   * content: 2 } draws two such lines.
   */
  count?: number;
  /**
   * Repeating a box repeats these with it.
   */
  boxes?: readonly SkeletonBox[];
}

/**
 * The numbers are steps of the theme's size table, not final lengths. `more` is spread last, so it
 * can override what stands before it. `maxWidth` keeps a block from growing wider than its parent
 * on a narrow screen.
 */
const block = (width: SizeStep, height: SizeStep, radius: SizeStep, color: string, more?: ViewStyle): ViewStyle => ({
  width: size[width],
  maxWidth: '100%',
  height: size[height],
  borderRadius: size[radius],
  backgroundColor: color,
  ...more,
});

/**
 * The radius step is half the side, 50 of 100, which rounds the square into a circle.
 */
const circle = (color: string, more?: ViewStyle) => block(100, 100, 50, color, more);

const onCard = { margin: size[8] };
const shiftText = { margin: size[4] };
const logText = { marginTop: size[4], marginLeft: size[4] };

/**
 * Unlike `block`, this returns a whole box with a name, so a screen can repeat it or leave it out
 * by that name.
 */
const registrationBlock = (name: string, width: SizeStep, height: SizeStep): SkeletonBox => ({
  name,
  style: block(width, height, 8, colors.blueTen, { marginTop: size[4], marginBottom: size[2] }),
});
/**
 * It has no name, so a screen's counts don't reach it and it is drawn once in both cards that use
 * it.
 */
const registrationCircle: SkeletonBox = { style: circle(colors.blueTen, { marginVertical: size[8] }) };
/**
 * `minWidth` of 100% wins over the width step, and `maxWidth` from `block` stops at the same 100%,
 * so the frame fills its parent whatever the step gives.
 */
const registrationFrame = (height: SizeStep) =>
  block(360, height, 0, colors.white, { minWidth: '100%', padding: size[24], alignItems: 'center', justifyContent: 'center' });

/**
 * The keys are the values `SkeletalLoader` takes as `type`. They are separate from box names:
 * `content` is both a type here and the name of a box in several trees.
 */
export const skeletons: Readonly<Record<string, SkeletonBox>> = {
  content: {
    style: {},
    boxes: [
      { name: 'header', style: block(100, 36, 18, colors.loaderLightBlue, { marginTop: size[10] }) },
      { name: 'content', style: block(200, 36, 18, colors.loaderLightBlue, { marginTop: size[10] }) },
    ],
  },
  card: {
    style: block(350, 350, 18, colors.loadingBlueView, { padding: size[18] }),
    boxes: [
      {
        style: { flexDirection: 'row' },
        boxes: [
          { style: block(80, 80, 18, colors.white) },
          {
            style: { width: size[200], marginLeft: size[22], flexShrink: 1 },
            boxes: [
              { name: 'header', style: block(160, 36, 18, colors.white, onCard) },
              { name: 'content', style: block(140, 36, 18, colors.white, onCard) },
            ],
          },
        ],
      },
      { name: 'location', style: block(280, 36, 18, colors.white, onCard) },
    ],
  },
  image: {
    style: {},
    boxes: [
      { style: circle(colors.loaderLightBlue) },
      { name: 'title', style: block(180, 36, 18, colors.loaderLightBlue, { marginTop: size[16] }) },
      { name: 'content', count: 0, style: block(178, 16, 18, colors.loaderLightBlue, { marginTop: size[8] }) },
    ],
  },
  itemUserLog: {
    style: block(140, 180, 6, colors.white, { padding: size[18], alignItems: 'center', justifyContent: 'center' }),
    boxes: [
      { style: block(120, 120, 6, colors.loaderLightBlue) },
      { name: 'status', style: block(100, 24, 18, colors.loaderLightBlue, { marginTop: size[12] }) },
    ],
  },
  shift: {
    style: {
      flexDirection: 'row',
      width: size[340],
      maxWidth: '100%',
      padding: size[24],
      borderRadius: size[18],
      backgroundColor: colors.loadingBlueView,
    },
    boxes: [
      { style: block(48, 48, 16, colors.loaderLightBlue, { marginRight: size[16] }) },
      {
        style: { flexShrink: 1 },
        boxes: [
          { name: 'shiftTime', style: block(160, 16, 18, colors.loaderLightBlue, shiftText) },
          { name: 'shiftType', style: block(120, 16, 18, colors.loaderLightBlue, shiftText) },
        ],
      },
    ],
  },
  registrationCard: {
    style: registrationFrame(270),
    boxes: [registrationCircle, registrationBlock('content', 220, 26), registrationBlock('button', 320, 44)],
  },
  shiftDetailsCard: {
    style: registrationFrame(360),
    boxes: [
      registrationBlock('title', 260, 44),
      registrationBlock('location', 220, 26),
      registrationCircle,
      registrationBlock('content', 220, 26),
      registrationBlock('button', 320, 44),
    ],
  },
  nextShiftCard: {
    style: registrationFrame(160),
    boxes: [registrationBlock('title', 260, 44), registrationBlock('content', 220, 26)],
  },
  logsCard: {
    style: block(360, 64, 0, colors.blueTen, {
      minWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: size[16],
    }),
    boxes: [
      {
        style: { flexShrink: 1 },
        boxes: [
          { name: 'title', style: block(220, 16, 18, colors.white, logText) },
          { name: 'location', style: block(160, 16, 18, colors.white, logText) },
        ],
      },
      { style: block(20, 20, 2, colors.white) },
    ],
  },
};
