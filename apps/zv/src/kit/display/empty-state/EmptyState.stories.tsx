import {EmptyState} from './EmptyState'
import {NoResults} from './NoResults'

export const stories = [
  {title: 'No results', render: () => <NoResults />},
  {title: 'Texts alone', render: () => <EmptyState title="No watch lists yet" body="Watch lists of your searches appear here." />},
]
