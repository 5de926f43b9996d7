/**
 * Told days for the simulation, built from text fragments for the moves that recur. The text is
 * split at each comma followed by white space, so a fragment carries no comma at its ends, and a
 * line break inside a day does no harm. A step waits 8 seconds unless a number in brackets follows
 * it; after a fragment that number belongs to its last step. So "${mark} (20 s)" waits 8 seconds
 * after the button and 20 after the picture. A told day with a step that the app doesn't offer is
 * reported.
 */
const mark = 'press the button, take the picture';
/**
 * Nothing here says that a shift starts: the holder takes the meaning from what the button reads
 * at that moment. With a shift running, the same words can make an end, just as a plain mark does
 * after "9 hours pass".
 */
const start = `open attendance, ${mark}`;
/**
 * The page opens while there is still a network, and the network then stays off until the day says
 * "network on". The last day puts "(0.7 s)" into this text by replacing "take the picture", so
 * that phrase must stay as it is. The camera takes 600 ms, which leaves about 100 ms before the
 * app is killed.
 */
const startOffline = `open attendance, network off, ${mark}`;
const fromDashboard = `open dashboard, ${mark}`;
/**
 * Turning to others has to come before the button, whose label decides the meaning and gives the
 * picture two faces instead of one. One such picture may therefore account for two markings.
 */
const others = `open dashboard, turn to others, ${mark}`;

/** Days that once broke the promise, and some that came near to it. */
export const days: Record<string, string> = {
  'the first resend of a stored start fails the next morning': `sign in Asha, ${startOffline}, 9 hours pass, ${mark},
    14 hours pass, one marking fails, network on (20 s)`,
  'a stored start is refused while the camera is open for the end': `sign in Asha, ${startOffline}, 1 hour passes,
    press the button, face not found, network on (15 s), take the picture (20 s)`,
  'the session ends while the camera is open': `sign in Asha, ${startOffline}, 1 hour passes,
    press the button, session ended, network on, take the picture (20 s)`,
  'another phone has made the start, and the stored one is refused': `sign in Asha, ${startOffline}, 9 hours pass, ${mark},
    started elsewhere 9 hours ago, network on (20 s)`,
  'a stored end is refused, and another shift begins': `sign in Asha, ${start}, 9 hours pass, network off, ${mark},
    face not found, 3 hours pass, ${start}, network on (20 s)`,
  'the logs come late after signing in again': `sign in Asha, ${start}, sign out, sign in Asha, 1 hour passes,
    logs come late, open attendance (25 s), ${mark} (20 s)`,
  'a shift runs, and its person signs in again and loses the network': `sign in Asha, ${start}, 1 hour passes, sign out,
    sign in Asha (20 s), network off, open attendance, network on (20 s), ${mark} (20 s)`,
  'a marking from the dashboard is refused once its person has signed out': `sign in Asha, open dashboard, face not found (0 s),
    press the button, take the picture (1 s), sign out (20 s)`,
  'a stored start is refused under a box that covers its result': `sign in Asha, open attendance, open dashboard, network off,
    press the button, take the picture, wrong shift time, network on, app killed`,
  'the service has a marking that got no answer': `sign in Asha, open dashboard, press the button, a marking gets no answer (0.1 s),
    take the picture (130 s), press the button, take another picture if asked to (20 s)`,
  'an end is stored while its person signs in again': `sign in Asha, ${start}, 9 hours pass, markings fail for long, ${mark} (20 s),
    sign out, sign in Asha, open attendance (130 s), ${mark} (20 s)`,
  'the session ends between the picture and its storing': `sign in Asha, ${startOffline}, 1 hour passes, press the button,
    session ended (0.1 s), network on (0.1 s), take the picture (20 s), sign in Karan (20 s)`,
  'a person signs out while the position of an end is looked for': `sign in Asha, ${fromDashboard}, 1 hour passes, open dashboard,
    position slow (0 s), press the button, take the picture (1 s), sign out (20 s)`,
  'the first resend of the morning fails for a group': `sign in Ravi, open dashboard, network off, ${others}, 9 hours pass, ${others},
    one marking fails, network on (20 s)`,
  'the clock ran ahead and is put right': `sign in Asha, ${start}, clock 5 hours ahead, 1 hour passes, ${mark}, clock right,
    3 minutes pass, open attendance (130 s), ${mark}`,
  'a shift was started while the clock ran ahead': `sign in Asha, clock 5 hours ahead, ${start}, clock right, 3 minutes pass,
    open attendance (130 s), ${mark}`,
  'a full phone takes rows, but no values': `sign in Asha, no room for values, ${startOffline}, 1 hour passes, app killed,
    ${start}, network on`,
  'a full phone takes values, but no rows': `sign in Asha, no room for rows, ${start}, 9 hours pass, ${mark}`,
  'a full phone takes no rows, and the session ends at the camera': `sign in Karan, open attendance, no room for rows,
    press the button (0.6 s), session ended (0.1 s), take the picture`,
  'a full phone takes no end while its start still waits': `sign in Karan, open attendance, markings fail for long, ${mark},
    3 minutes pass, no room for rows, ${mark}`,
  'the app is killed as the camera closes': `sign in Asha, ${startOffline.replace('take the picture', 'take the picture (0.7 s)')}, app killed, network on`,
};
