/** Rows of faces that overlap. */
export const constantValues = {
  START_LIMIT: 0,
  /** At most so many faces. */
  END_LIMIT: 4,
  /** From one face to the next on the team's home. */
  SPACE_MARGIN: 26,
  /** How far each face of a profile's reportees is pulled over the one before. */
  LEFT_SHIFT: 10,
} as const;
