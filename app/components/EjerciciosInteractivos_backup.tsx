export default function EjerciciosInteractivos() {
  return null;
}
