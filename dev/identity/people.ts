/** Who can sign in on a developer's machine: one person for each role, one of the other brand, one without an organisation. */
export const people = [
  { email: 'owner@northwind.example', name: 'Olivia Owner', role: 'Owner' },
  { email: 'admin@northwind.example', name: 'Adam Admin', role: 'Admin' },
  { email: 'technician@northwind.example', name: 'Tara Technician', role: 'Technician' },
  { email: 'installer@northwind.example', name: 'Ian Installer', role: 'Installer' },
  { email: 'orvik.owner@northwind.example', name: 'Otto Owner', role: 'Owner, Orvik' },
  { email: 'lost@nowhere.example', name: 'Lee Lost', role: 'No organisation' },
];
