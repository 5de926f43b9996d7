/*
 * Holds the line drawings of the help pages in one table, each with its colours and, for some, a
 * disc and a share of that disc. Shapes that several entries need stand first as constants, so one
 * outline can appear in different colours. The table's keys become the type of permitted names,
 * and drawingOf is the one way to an entry from outside. HelpPicture takes ground and reach from
 * the entry and hands the rest to Vector.
 */
import { vectors } from '@/ui/pictures/vector';
import { sheetOutline } from '@/ui/pictures/vector/papers';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { colors } from '@/ui/theme';

/**
 * The form that each entry of the table must have. HelpPicture spreads what is left after ground
 * and reach into Vector, so a field added here reaches Vector as a prop.
 */
interface HelpDrawing {
  /**
   * A path such as 'M12 17h.01' is a line of almost no length, which shows as a dot only with
   * round stroke ends.
   */
  shapes: readonly VectorShape[];
  color: string;
  /** A disc below the lines. */
  ground?: string;
  /** Their share of the disc's width; a good half unless said. */
  reach?: number;
  /**
   * Can only be true or left out. The thumbs that stand for a given rating in green or yellow set
   * it; the grey ones leave it out.
   */
  isFilled?: true;
}

const thumbUp = [
  {
    path: 'M15 5.88 14 10h5.83a2 2 0 0 1 1.92 2.56l-2.33 8A2 2 0 0 1 17.5 22H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.76a2 2 0 0 0 1.79-1.11L12 2a3.13 3.13 0 0 1 3 3.88',
  },
  { path: 'M7 10v12' },
];
/**
 * This is thumbUp turned by half a circle: each point (x, y) becomes (24 - x, 24 - y), so 15, 5.88
 * turns into 9, 18.12. A change to one thumb has to be made to the other in the same way.
 */
const thumbDown = [
  {
    path: 'M9 18.12 10 14H4.17a2 2 0 0 1-1.92-2.56l2.33-8A2 2 0 0 1 6.5 2H20a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-2.76a2 2 0 0 0-1.79 1.11L12 22a3.13 3.13 0 0 1-3-3.88',
  },
  { path: 'M17 14V2' },
];
/**
 * Two short strokes, each 3 units from the middle at x = 12. The emoji entries add only a mouth,
 * and their reach of 1 makes the disc itself the face.
 */
const eyes = [{ path: 'M15 10V9' }, { path: 'M9 10V9' }];
/**
 * Two speech bubbles, the second left open where the first one covers it. QueryIcon and
 * QueriesIcon differ only in colours.
 */
const messages = [
  {
    path: 'M16 10a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 14.286V4a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2z',
  },
  { path: 'M20 9a2 2 0 0 1 2 2v10.286a.71.71 0 0 1-1.212.502l-2.202-2.202A2 2 0 0 0 17.172 19H10a2 2 0 0 1-2-2v-1' },
];
/**
 * Two rings, the frame and the line under the head at y = 9. AttendanceIcon puts its tick below
 * that line, between y = 13 and y = 17.
 */
const calendar = [{ path: 'M8 2v3' }, { path: 'M16 2v3' }, { path: 'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z' }, { path: 'M3 9h18' }];

/**
 * Spread into entries, it sets line colour and disc together.
 */
const onBlue = { color: colors.primaryBlue, ground: colors.lightBlueTwo };

/** The pictures of the help pages: shapes from Lucide (ISC licence), on 24 by 24 units. */
const drawings = {
  // modules
  OnboardingIcon: {
    shapes: [{ path: 'm10 17 5-5-5-5' }, { path: 'M15 12H3' }, { path: 'M15 3h4a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2h-4' }],
    ...onBlue,
  },
  Profile: { shapes: [{ circle: [12, 8, 5] }, { path: 'M20 21a8 8 0 0 0-16 0' }], color: colors.purple, ground: colors.purpleLight },
  TroubleshootIcon: {
    shapes: [
      {
        path: 'M14.7 6.3a1 1 0 0 0 0 1.4l1.6 1.6a1 1 0 0 0 1.4 0l3.106-3.105c.32-.322.863-.22.983.218a6 6 0 0 1-8.259 7.057l-7.91 7.91a1 1 0 0 1-2.999-3l7.91-7.91a6 6 0 0 1 7.057-8.259c.438.12.54.662.219.984z',
      },
    ],
    color: colors.orange,
    ground: colors.orangeTen,
  },
  AttendanceIcon: { shapes: [...calendar, { path: 'm9 15 2 2 4-4' }], color: colors.darkGreen, ground: colors.fadeGreen },
  LeavesIcon: {
    shapes: [
      { path: 'M13 8c0-2.76-2.46-5-5.5-5S2 5.24 2 8h2l1-1 1 1h4' },
      { path: 'M13 7.14A5.82 5.82 0 0 1 16.5 6c3.04 0 5.5 2.24 5.5 5h-3l-1-1-1 1h-3' },
      {
        path: 'M5.89 9.71c-2.15 2.15-2.3 5.47-.35 7.43l4.24-4.25.7-.7.71-.71 2.12-2.12c-1.95-1.96-5.27-1.8-7.42.35',
      },
      { path: 'M11 15.5c.5 2.5-.17 4.5-1 6.5h4c2-5.5-.5-12-1-14' },
    ],
    color: colors.lightPinkText,
    ground: colors.lightPink,
  },
  // headers
  SupportHeader: { shapes: vectors.headset, color: colors.primaryBlue, ground: colors.white },
  Faq: {
    shapes: [
      {
        path: 'M2.992 16.342a2 2 0 0 1 .094 1.167l-1.065 3.29a1 1 0 0 0 1.236 1.168l3.413-.998a2 2 0 0 1 1.099.092 10 10 0 1 0-4.777-4.719',
      },
      { path: 'M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5' },
      { path: 'M12 17h.01' },
    ],
    color: colors.primaryBlue,
    ground: colors.white,
  },
  QueryIcon: { shapes: messages, ...onBlue },
  // rows
  CategoryIcon: {
    shapes: [
      sheetOutline,
      { path: 'M9 9.5a3 2.5 0 0 1 6 0c0 2-2 2-3 3.5' },
      { path: 'M12 17h.01' },
    ],
    ...onBlue,
  },
  NextChevron: { shapes: vectors.chevronRight, color: colors.neutralGrey },
  UserIcon: { shapes: vectors.person, color: colors.navyBlue },
  CallCTA: {
    shapes: [
      {
        path: 'M13.832 16.568a1 1 0 0 0 1.213-.303l.355-.465A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.468.351a1 1 0 0 0-.292 1.233 14 14 0 0 0 6.392 6.384',
      },
    ],
    color: colors.white,
    ground: colors.darkGreen,
  },
  TickCircle: { shapes: [{ path: 'M20 6 9 17l-5-5' }], color: colors.white, ground: colors.darkGreen },
  RedCross: { shapes: vectors.close, color: colors.roseRed },
  // tickets
  QueriesIcon: { shapes: messages, color: colors.neutralGrey, ground: colors.lightGreyFour },
  OpenMessage: {
    shapes: [
      { path: 'M22 17a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 21.286V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2z' },
      { path: 'M7 11h10' },
      { path: 'M7 15h6' },
      { path: 'M7 7h8' },
    ],
    color: colors.neutral300,
  },
  PositiveFeedback: { shapes: thumbUp, color: colors.neutral300 },
  NegativeFeedback: { shapes: thumbDown, color: colors.neutral300 },
  GreenPositiveFeedback: { shapes: thumbUp, color: colors.darkGreen, isFilled: true },
  YellowPositiveFeedback: { shapes: thumbUp, color: colors.warningTextColor, isFilled: true },
  YellowNegativeFeedback: { shapes: thumbDown, color: colors.warningTextColor, isFilled: true },
  HappyEmoji: { shapes: [...eyes, { path: 'M16.472 15a6 6 0 0 1-8.943 0' }], color: colors.navyBlue, ground: colors.yellow, reach: 1 },
  SadEmoji: { shapes: [...eyes, { path: 'M9 16a5 5 0 0 1 6 0' }], color: colors.navyBlue, ground: colors.yellow, reach: 1 },
} satisfies Record<string, HelpDrawing>;

/**
 * The table uses satisfies, which checks the entries but keeps their keys. Annotated as a
 * Record<string, HelpDrawing>, it would make this type plain string, and misspelt names would
 * compile.
 */
export type DrawingName = keyof typeof drawings;

/**
 * The wider return type lets callers read ground and reach from entries that leave them out. The
 * entry itself is returned, not a copy, so callers mustn't change it.
 */
export const drawingOf = (name: DrawingName): HelpDrawing => drawings[name];
