// First of all: tokens leave the page's address before anything can record it.
import './services/openingAddress';
// Phones tell of a link only once, maybe before the store is there to follow it.
import './services/links';
import './services/randomSource';
// The settings of this run must stand before the application loads.
import './view/AppRoot/configure';
import './view/AppRoot/loadAhead';
import type {registerRootComponent} from 'expo';
import {App} from './view/AppRoot/App';

/** Taken by its file: the package as a whole would bring along what the login form does without. */
const register: typeof registerRootComponent = require('expo/src/launch/registerRootComponent').default;

register(App);
