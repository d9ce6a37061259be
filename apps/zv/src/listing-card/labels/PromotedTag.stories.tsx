import {PromotedTag} from './PromotedTag'

export const stories = [
  {title: 'With its reason', render: () => <PromotedTag explainerLabel="Promoted: In a popular area" />},
  {title: 'By a lister', render: () => <PromotedTag lister="Rachel Tan" explainerLabel="Promoted: In a popular area" />},
  {title: 'Alone', render: () => <PromotedTag />},
]
