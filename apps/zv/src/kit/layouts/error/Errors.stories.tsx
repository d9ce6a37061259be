import {CommonError} from './CommonError'
import {NetworkError} from './NetworkError'

export const stories = [
  {title: 'No connection', render: () => <NetworkError />},
  {title: 'Failure', render: () => <CommonError />},
  {title: 'Failure, new design', render: () => <CommonError newDesign />},
]
