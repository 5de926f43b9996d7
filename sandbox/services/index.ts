import type { Service } from '../http/router';
import { attendance } from './attendance';
import { customisation, management, products } from './configuration';
import { customers } from './customers';
import { documents } from './documents';
import { employees } from './employees';
import { helpDesk } from './helpDesk';
import { homePages, learning } from './homeWebApp';
import { identity, signOut, singleSignOn } from './identity';
import { insurance } from './insurance';
import { messages } from './messages';
import { outside } from './outside';
import { payPartner } from './payPartner';
import { payroll } from './payroll';
import { platform, platformPictures } from './platform';
import { signedFiles } from './signedFiles';
import { signIn } from './signIn';

/** Every service of the sandbox. The first matching route answers. */
export const services: Service[] = [
  signIn,
  identity,
  signOut,
  singleSignOn,
  products,
  management,
  customisation,
  signedFiles,
  attendance,
  employees,
  customers,
  platform,
  platformPictures,
  messages,
  documents,
  payroll,
  payPartner,
  insurance,
  helpDesk,
  learning,
  homePages,
  outside,
];
