import {RetryButton} from '@/core/result-views/RetryButton'
import {Banner} from './Banner'

export const stories = [
  {title: 'Alone', render: () => <Banner title="We couldn’t log you in. Please try again." />},
  {title: 'Done', render: () => <Banner theme="green" title="We’ve stopped sharing your details." />},
  {
    title: 'With the way out',
    render: () => (
      <Banner title="Please check your connection and try again.">
        <RetryButton small />
      </Banner>
    ),
  },
]
