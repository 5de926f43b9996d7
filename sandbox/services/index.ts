import type { Service } from '../http/router';
import { customisation, management, products } from './configuration';
import { customers } from './customers';
import { employees } from './employees';
import { outside } from './outside';
import { identity, signIn, signOut } from './signIn';

/** Every service of the sandbox. The first matching route answers. */
export const services: Service[] = [
  signIn,
  identity,
  signOut,
  products,
  management,
  customisation,
  employees,
  customers,
  outside,
];
