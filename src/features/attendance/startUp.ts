export { keepSending } from './sending/keepSending';
