import './loadAhead/home';

export {loadScreens} from './loadScreens';
export {startStore} from './startStore';
