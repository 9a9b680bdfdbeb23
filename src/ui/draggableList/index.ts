export { DraggableList } from './DraggableList';
export { DragHandle, type RowDrag } from './DragHandle';
