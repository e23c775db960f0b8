import {registerRootComponent} from 'expo';
import {App} from './view/AppRoot/App';

registerRootComponent(App);
