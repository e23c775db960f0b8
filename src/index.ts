// First of all: tokens leave the page's address before anything can record it.
import './services/openingAddress';
// The settings of this run must stand before the application loads.
import './view/AppRoot/configure';
import {registerRootComponent} from 'expo';
import {App} from './view/AppRoot/App';

registerRootComponent(App);
