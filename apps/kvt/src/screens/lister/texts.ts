import {textsFrom} from '@kvt/base/texts'

export const t = textsFrom({
  website: 'Website',
  invalid_url: 'We couldn’t open this link: {{url}}',
  lister_gone: 'This page is no longer on Kelmora.',

  agency: 'Agency',
  address: 'Address',
  about_lister: 'About {{listerName}}',
  specialities: 'Specialities',
  area_expertise: 'Areas',
  property_types: 'Property types',
  experience: 'Experience',
  experience_year_one: '{{count}} year',
  experience_year_other: '{{count}} years',
  experience_month_one: '{{count}} month',
  experience_month_other: '{{count}} months',
  less_than_one_month: 'Less than a month',

  properties: 'Properties',
  properties_by_one: '{{count}} property by {{agentName}}',
  properties_by_other: '{{count}} properties by {{agentName}}',
  sale: 'For sale',
  rent: 'For rent',
  sale_count: 'For sale ({{number}})',
  rent_count: 'For rent ({{number}})',
  none_for_sale: 'This agent has nothing for sale right now.',
  none_for_rent: 'This agent has nothing for rent right now.',
  projects_by_one: 'Project by {{listerName}}',
  projects_by_other: 'Projects by {{listerName}}',
  no_projects: 'This developer has no projects on Kelmora right now.',
})
