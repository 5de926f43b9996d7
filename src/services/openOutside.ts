import { links } from '@/platform/links';
import { warn } from '@/platform/warn';

/** Hands a page or a phone number that a service has named to the system. Nothing else gets there. */
export async function openOutside(address: string): Promise<void> {
  try {
    if (!/^(https?|tel):/i.test(address)) throw new Error('Neither a page nor a number');
    await links.open(address);
  } catch (error) {
    warn('An address could not be opened', error);
  }
}
