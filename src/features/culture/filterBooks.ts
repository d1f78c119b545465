import type { LibraryBook, LibraryCategory } from "@/content/culture/library";
import { searchFor } from "@/engines/plainText";

export type BookFilter = { categoria: LibraryCategory["id"]; busqueda: string; soloGratis: boolean };

export function filterBooks(books: LibraryBook[], { categoria, busqueda, soloGratis }: BookFilter): LibraryBook[] {
  const matches = searchFor(busqueda);
  return books.filter(
    (book) =>
      (categoria === "todos" || book.categoria === categoria) &&
      [book.titulo, book.autor, book.descripcion ?? ""].some(matches) &&
      (!soloGratis || book.gratis),
  );
}
