export {In} from './In';
export {PortalContext} from './PortalContext';
export {PortalOutlet} from './PortalOutlet';
export {PortalProvider} from './PortalProvider';
