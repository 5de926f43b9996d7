interface Vendor {
  id: string;
  name: string;
  /** The firms that it sends people of. */
  subVendors: { id: string; name: string }[];
}

const vendors: Vendor[] = [
  {
    id: 'org-shield',
    name: 'Shield Guards',
    subVendors: [{ id: 'org-shield-east', name: 'Shield East' }, { id: 'org-shield-west', name: 'Shield West' }],
  },
  { id: 'org-bright', name: 'Bright Services', subVendors: [{ id: 'org-bright-care', name: 'Bright Care' }] },
];

/** Who is sent by a vendor, and by which firm. Everybody else is employed by the organisation itself. */
const origins: Record<string, string> = {
  'emp-m3': 'org-shield-east',
  'emp-m4': 'org-shield-west',
  'emp-m6': 'org-shield',
  'emp-priya': 'org-bright-care',
};

/** The vendor that sends an employee, and the firm where that is another. */
export function vendorOf(empId: string) {
  const origin = origins[empId];
  const vendor = vendors.find(({ id, subVendors }) => id === origin || subVendors.some((firm) => firm.id === origin));
  return { vendor, subVendor: vendor?.subVendors.find(({ id }) => id === origin) };
}
