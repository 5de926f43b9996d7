// The second index of the kit; the first is the folder above.
export { CustomCalendar } from '../calendar/CustomCalendar';
export { Search } from '../fields/Search';
export { LoaderCard } from '../loaders/LoaderCard';
