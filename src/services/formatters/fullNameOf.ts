interface Named {
  firstName?: string;
  middleName?: string;
  lastName?: string;
}

/** A missing part leaves its blank. */
export const fullNameOf = ({ firstName = '', middleName = '', lastName = '' }: Named) => [firstName, middleName, lastName].join(' ');
