import './start/entry'
