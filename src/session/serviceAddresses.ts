import { config } from '@/platform/config';

const serviceAddresses = [
  config.USER_INFO_ENDPOINT,
  config.LOGOUT_ENDPOINT,
  config.BASE_TAVREL_URL,
  config.BASE_ESS_URL,
  config.BASE_EMP_URL,
  config.BASE_CUST_URL,
  config.BASE_MGMT_URL,
  config.BASE_PAYROLL_URL,
  config.BASE_INSURANCE_URL,
  config.BASE_IDENTITY_URL_v2,
  config.BASE_COMMS_URL,
  config.BASE_CONFIG_URL,
  config.BASE_UPSKILL_URL,
  config.BASE_PLATFORM_URL,
];

/** Whether an address belongs to the firm's own services: only those ever see the bearer token. */
export const isServiceAddress = (url = '', services: readonly string[] = serviceAddresses): boolean =>
  services.some((service) => url.startsWith(service) && /^([/?#]|$)/.test(url.slice(service.length)));
