/*
 * Turns a table of short descriptions into icons on round grounds. Each entry names an icon and
 * its two colours, and may set an edge, the icon's share of the disc and the pixel width. drawDisc
 * fills in the defaults, gets the shapes from lucide and lays them centred over the circle. The
 * pictures are made once, when the module loads, and keep the names of the table.
 */
import { placed, lucide, drawing, type Drawing } from '../svg';
import { ink, type Ink } from './ink';

/**
 * What one disc needs. The icon's colour must be a name from ink, while the ground may also be a
 * hex colour, for pale tints that ink doesn't hold.
 */
interface Disc {
  /**
   * The name handed to lucide, such as 'heart-pulse'; it is separate from the name of the picture.
   */
  icon: string;
  /** The icon's colour on a ground of the other. */
  on: [icon: Ink, ground: Ink | `#${string}`];
  /** A line round the disc, for one that also lies on its own colour. */
  edge?: Ink;
  /** How much of the disc the icon fills. */
  part?: number;
  /** Pixels; buttons and badges are shown larger than plain icons. */
  width?: number;
}

/**
 * Five pixels to a unit of the 24 wide view, where the default of 72 gives three.
 */
const button = 120;

/** Icons on a filled circle. */
const discs: Record<string, Disc> = {
  questionMark: { icon: 'question-mark', on: ['white', 'pale'], width: 144 },
  greenRoundTick: { icon: 'check', on: ['white', 'green'] },
  blueRoundTick: { icon: 'check', on: ['white', 'blue'], width: button },
  tickRoundBlack: { icon: 'check', on: ['white', 'navy'], width: button },
  tickRoundGreen: { icon: 'check', on: ['white', 'green'], width: button },
  crossRoundRed: { icon: 'x', on: ['white', 'red'], width: button },
  greyRoundCross: { icon: 'x', on: ['navy', '#E1E4EA'], width: button },
  crossRoundBlackWhite: { icon: 'x', on: ['navy', 'white'], edge: 'navy', part: 0.6 },
  crossWhiteFilled: { icon: 'x', on: ['white', 'grey'] },
  crossWhiteBlackFilled: { icon: 'x', on: ['white', 'navy'] },
  greenRoundCall: { icon: 'phone', on: ['white', 'green'], part: 0.5, width: button },
  callRoundBlack: { icon: 'phone', on: ['white', 'navy'], part: 0.5, width: button },
  dialIcon: { icon: 'phone', on: ['blue', '#E8EAF4'], part: 0.5, width: button },
  orangeOpenEye: { icon: 'eye', on: ['white', 'deepOrange'], part: 0.64 },
  swapBlueRound: { icon: 'arrow-left-right', on: ['white', 'blue'], part: 0.6 },
  yellowRefresh: { icon: 'refresh-cw', on: ['navy', 'yellow'], part: 0.58 },
  warningRedRound: { icon: 'exclamation-mark', on: ['white', 'red'] },
  exclamationOutlineRed: { icon: 'exclamation-mark', on: ['white', 'red'] },

  lifeInsurancePlan: { icon: 'heart-handshake', on: ['white', 'olive'], part: 0.6 },
  healthInsurancePlan: { icon: 'heart-pulse', on: ['white', 'teal'], part: 0.6 },
  accidentInsurancePlan: { icon: 'bandage', on: ['white', 'coral'], part: 0.6 },
  defaultInsurancePlan: { icon: 'umbrella', on: ['blue', '#E1E6F6'], part: 0.56, width: button },

  maternityBenifits: { icon: 'baby', on: ['coral', '#FDE9E7'], part: 0.56, width: button },
  ambulanceBenifits: { icon: 'ambulance', on: ['red', '#FDE9EA'], part: 0.56, width: button },
  ayushTreatmentBenifits: { icon: 'leaf', on: ['green', '#DDF4EC'], part: 0.56, width: button },
  icuLimitsBenifits: { icon: 'activity', on: ['teal', '#DDF5F6'], part: 0.56, width: button },
  coPayBenefits: { icon: 'hand-coins', on: ['deepOrange', '#FFEEDD'], part: 0.56, width: button },
  dayCareBenefits: { icon: 'sun', on: ['amber', '#FFF3D6'], part: 0.56, width: button },
  roomRentBenefits: { icon: 'bed-double', on: ['blue', '#E1E6F6'], part: 0.56, width: button },
  hospitalBed: { icon: 'bed', on: ['sky', '#DFEFFA'], part: 0.56, width: button },
  yellowCrossRibbon: { icon: 'ribbon', on: ['amber', '#FFF3D6'], part: 0.56, width: button },
  purpleDollarSign: { icon: 'circle-dollar-sign', on: ['purple', '#EDE9FC'], part: 0.56, width: button },

  searchClaim: { icon: 'mouse-pointer-click', on: ['blue', '#E1E6F6'], part: 0.52, width: button },
  formFill: { icon: 'file-pen-line', on: ['deepOrange', '#FFEEDD'], part: 0.52, width: button },
  formSubmit: { icon: 'send', on: ['green', '#DDF4EC'], part: 0.52, width: button },

  noHolidays: { icon: 'calendar-x', on: ['red', '#FDE9EA'], part: 0.5, width: button },
  piggyBank: { icon: 'piggy-bank', on: ['blue', '#E1E6F6'], part: 0.56, width: button },

  icon_tavrel: { icon: 'map-pin-check', on: ['sky', '#DFEFFA'], part: 0.54, width: button },
  icon_payroll: { icon: 'banknote', on: ['teal', '#DDF5F6'], part: 0.54, width: button },
  icon_offers: { icon: 'badge-percent', on: ['coral', '#FDE9E7'], part: 0.54, width: button },
  icon_document: { icon: 'file-text', on: ['purple', '#EDE9FC'], part: 0.54, width: button },
  icon_help: { icon: 'headset', on: ['deepOrange', '#FFEEDD'], part: 0.54, width: button },
};

/**
 * The defaults suit plain ticks and crosses: an icon almost 16 units wide on a picture of 72
 * pixels. Icons with more detail set a smaller part.
 */
const drawDisc = ({ icon, on: [color, ground], edge, part = 0.66, width = 72 }: Disc): Drawing => {
  // Looks the ground up by name and otherwise takes it as it stands: 'teal' becomes the teal of
  // ink, while '#DDF5F6' isn't a key there and is used directly.
  const fill = ground in ink ? ink[ground as Ink] : ground;
  // Large icons get the heavier line. The default part of 0.66 lies just above the limit and gets
  // 3; orangeOpenEye with 0.64 gets 2.2.
  const shapes = lucide(icon, ink[color], { weight: part > 0.65 ? 3 : 2.2 });
  // With an edge the radius drops to 11, as half of the stroke lies outside it; both kinds
  // therefore end at 12 and fill the view without being cut. crossRoundBlackWhite needs its edge
  // to show on white.
  const disc = edge
    ? `<circle cx="12" cy="12" r="11" fill="${fill}" stroke="${ink[edge]}" stroke-width="2"/>`
    : `<circle cx="12" cy="12" r="12" fill="${fill}"/>`;
  // The icon's size is its part of the full 24 units: 0.5 gives 12, placed around the middle at
  // 12, 12. The disc comes first so that it lies underneath.
  return drawing(disc + placed(shapes, 12, 12, 24 * part), width, [24, 24]);
};

export const discPictures = Object.fromEntries(Object.entries(discs).map(([name, disc]) => [name, drawDisc(disc)]));
