import {textsFrom} from '@kvt/base/texts'

export const t = textsFrom({
  agent_gone: 'This agent is no longer on Kelmora.',
  sale: 'For sale',
  rent: 'For rent',
  sale_count: 'For sale ({{number}})',
  rent_count: 'For rent ({{number}})',
  none_for_sale: 'This agent has nothing for sale right now.',
  none_for_rent: 'This agent has nothing for rent right now.',
  address: 'Address',
  projects: 'Projects',
  no_projects: 'This developer has no projects on Kelmora right now.',
  agency: 'Agency',
  since: 'Agent since',
  areas: 'Areas',
  about: 'About',
  links: 'Find out more',
  website: 'Website',
})
