export interface Target {
  role: 'button' | 'tab' | 'heading' | 'dialog' | 'document' | 'radio' | 'textbox';
  name: string;
}

interface Step {
  press: Target;
  /** What can be used then, in its order. */
  opens: readonly (Target & { title: string })[];
}

const button = (name: string): Target => ({ role: 'button', name });
const tab = (name: string): Target => ({ role: 'tab', name });

export const signInPage: Target = { role: 'document', name: 'Login' };

/** By this the home page counts as ready. */
export const homeTile = button('Attendance');

/** From the home page to the camera. */
export const cameraRoad: readonly Step[] = [
  {
    press: homeTile,
    opens: [
      { role: 'heading', name: 'You are working here', title: 'press until the entry page is ready' },
      { ...button('Verify face'), title: '… the marking page, after a pause of 1500' },
    ],
  },
  { press: button('Verify face'), opens: [{ role: 'dialog', name: 'Camera', title: 'press until the camera is ready' }] },
];

/** The dashboard's sheet with 300 sites in reach, and a press in it. */
export const siteSheet = {
  address: '/home/Tavrel',
  step: {
    press: button('North Gate'),
    opens: [{ role: 'heading', name: 'Select site assigned for the day', title: 'press until 300 sites are there' }],
  } satisfies Step,
  press: { role: 'radio', name: 'North Annexe' } satisfies Target,
};

/** What people press on the home page. */
export const mainPresses: readonly Target[] = [
  homeTile,
  button('Leaves & Holidays'),
  button('Salary'),
  button('Attendance logs'),
  button('Shifts'),
  tab('Notifications'),
  tab('Profile'),
];

const textbox = (name: string): Target => ({ role: 'textbox', name });

/** A supervisor's pages with much on them: the way there, and where a digit is typed or what is pressed. */
export const fullPages: readonly { title: string; address: string; way: readonly Target[]; target: Target }[] = [
  { title: 'digit in a resignation', address: '/profile/SeparationRequest', way: [], target: textbox('Contact Number') },
  {
    title: 'digit in a clearance form',
    address: '/team/SeparationRequests',
    way: [tab('Approved'), button('Edit Clearance Form')],
    target: textbox('Recovery Amount'),
  },
  {
    title: 'digit in a question to the help desk',
    address: '/home/help',
    way: [button('Leaves Apply leaves, Cancel leaves'), button('Apply leaves'), button('Contact us')],
    target: textbox('Company'),
  },
  {
    title: 'press in a team of 2,000',
    address: '/team',
    way: [button('See all 2013')],
    target: button('Search employee name'),
  },
];
