import './core/start/entry'
