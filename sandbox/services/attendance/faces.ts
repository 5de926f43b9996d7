/*
 * Registers faces and hands them out. The organisation's faces map is the shared state: under an
 * employee's id it holds either the word drawn, for which the portrait file is read, or the bytes
 * of an uploaded picture. Both registration routes end in register, which overwrites the entry, so
 * the next request for the picture gets the upload.
 */
import type { Call } from '../../http/call';
import { picture, Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf, faceUrlOf, teamOf, type Organisation } from '../../organisation';
import { portraitOf } from '../../portraits';

/** The registered face; both the attendance and the platform service hand it out. */
export function facePicture({ faces }: Organisation, path: string) {
  // Takes paths such as faces/emp-m1.jpg; the id may hold letters, digits and underscores, but no
  // slash or dot.
  const empId = /^faces\/(emp-\w+)\.jpg$/.exec(path)?.[1] ?? '';
  const face = faces.get(empId);
  if (!face) throw new Refusal(404, 'There is no such picture');
  return picture(face === 'drawn' ? portraitOf(empId) : face);
}

function register(call: Call, { faces }: Organisation, empId: string) {
  const { file } = call.form().files;
  // A file without bytes counts as missing.
  if (!file?.bytes.length) {
    const message = 'The picture is missing';
    // The message goes out twice, as the refusal's own text and within errorMessage.
    throw new Refusal(400, message, { errorMessage: { message } });
  }
  faces.set(empId, file.bytes);
  return {};
}

export const faceRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/emp/{empId}/face-registration': ({ params }, { organisation }) => ({
    faceUrl: faceUrlOf(organisation, employeeOf(organisation, params.empId)),
  }),

  'POST /org/{orgId}/face-registration-self': (call, { organisation }, me) => register(call, organisation, me.uuid),

  'POST /org/{orgId}/emp/{empId}/face-registration': (call, { organisation }, me) => {
    const employee = employeeOf(organisation, call.params.empId);
    const message = 'This is not your team';
    // Membership is tested by object identity, so employee has to be the object that the
    // organisation holds, not a copy.
    if (!teamOf(organisation, me.uuid).includes(employee)) throw new Refusal(403, message, { errorMessage: { message } });
    return register(call, organisation, employee.uuid);
  },

  'POST /trigger-face-registration-sms': (call) => {
    // Only the end is tied down, so a country code may precede the ten digits.
    if (!/\d{10}$/.test(call.json<{ phoneNumber?: string }>().phoneNumber ?? '')) throw new Refusal(400, 'This is no phone number');
    return {};
  },

  'GET /emp-info': (_call, { organisation }, me) => ({
    faceReg: { faceUrl: faceUrlOf(organisation, me) },
    profilePicUrl: me.profilePicUrl,
  }),
};

/** Takes every path, so it stands last. */
export const facePictureRoutes: Record<string, Answer> = {
  'GET /{path*}': ({ params }, { organisation }) => facePicture(organisation, params.path),
};
