import {FloatingText} from './FloatingText'

export const stories = [
  {title: 'Search prompts', render: () => <FloatingText data={['“Marina Bay”', '“District 9”', '“Raffles Place MRT”']} />},
]
