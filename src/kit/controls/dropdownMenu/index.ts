export { DropdownMenu as default, DropdownMenu as View } from './DropdownMenu';
export { DropdownMenuStyles as getDropdownMenuStyles } from './dropdownMenuStyles';
