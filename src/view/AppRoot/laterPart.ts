export {LaterScreen} from './LaterScreen';
export {ReduxModal} from './ReduxModal';
export {startStore} from './startStore';
