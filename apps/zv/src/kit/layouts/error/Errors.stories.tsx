import {CommonError} from './CommonError'
import {LoadFailure} from './LoadFailure'
import {NetworkError} from './NetworkError'

export const stories = [
  {title: 'No connection', render: () => <NetworkError />},
  {title: 'Failure', render: () => <CommonError />},
  {title: 'Failure, new design', render: () => <CommonError newDesign />},
  {title: 'Among rows', render: () => <LoadFailure failure="offline" isRow onRetry={() => {}} />},
]
