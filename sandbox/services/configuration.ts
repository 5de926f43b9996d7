/*
 * Answers three configuration lookups, each a service with its own base address. Most values are
 * fixed, while the pay product, the onboarding module and the host inside a link depend on the
 * switches or the call.
 */
import { pathOf, type Service } from '../http/router';
import { orgId } from '../organisation/ids';
import { languages } from '../organisation/languages';
import { payProduct } from './payPartner';

export const products: Service = {
  at: pathOf('BASE_CONFIG_URL'),
  access: 'bearer',
  routes: {
    'GET /org/{orgId}/configs': (call, { switches }) => [
      { name: 'APP_PRODUCT_LIST', value: payProduct(call, switches.payPartner) },
    ],
  },
};

/**
 * The host comes from the request, so the comp-off link leads back to the address by which the
 * sandbox was reached.
 */
const generalConfigs = (host = ''): Record<string, unknown> => ({
  APP_PREFERRED_LANGUAGE_OPTIONS: { options: languages },
  MOBILE_GENERAL_CONFIG: {
    url: { url: { org_comp_off_key: `http://${host}${pathOf('PLATFORM_BASE_URL')}/comp-off` } },
  },
});

export const management: Service = {
  at: pathOf('BASE_MGMT_URL'),
  access: 'bearer',
  routes: {
    'GET /{orgId}/configs': ({ query, headers }) => {
      // The whole "names" parameter is one key. An unknown or absent name finds nothing and gets
      // an empty list, not a refusal.
      const value = generalConfigs(headers.host)[query.get('names') ?? ''];
      return value ? [{ value }] : [];
    },
  },
};

/**
 * Each module state but "none" makes the module mandatory, "finished" included. Whether it is done
 * is told by the learning service.
 */
export const customisation: Service = {
  at: pathOf('REACT_APP_CLOUND_FRONT_URL'),
  access: 'open',
  routes: {
    'GET /customization/{orgId}/ess_properties.json': (_call, { switches }) => ({
      [orgId]: [{ orgCustomizations: { isMandateModule: switches.module !== 'none', moduleType: 'cpl', moduleId: 42 } }],
    }),
  },
};
