import {
  createUserWithEmailAndPassword,
  fetchSignInMethodsForEmail,
  signInWithEmailAndPassword,
  updatePassword,
  updateProfile,
} from "firebase/auth";

import { secondAuth } from "@/cloud/secondAuth";
import { storedList } from "@/device/storedList";
import { codeOf } from "@/session/errors";
import { fullName } from "@/session/fullName";

import {
  type LocalPreferences,
  type LocalProgress,
  type LocalRegistration,
  type LocalSessionRecord,
  type LocalUserRecord,
  type LocalUserStats,
} from "./records";
import { userStorage } from "./userStorage";

type LocalRegistrationResult = { user: LocalUserRecord; error: null } | { user: null; error: string };

const ALREADY_REGISTERED = "El correo electrónico ya está registrado";

const refuse = (error: string): LocalRegistrationResult => ({ user: null, error });

const sameAddress = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const sum = (
  sessions: LocalSessionRecord[],
  field: "puntuacion" | "tiempo" | "respuestasCorrectas" | "totalPreguntas",
) => sessions.reduce((total, session) => total + (session[field] ?? 0), 0);

async function attempt<Result>(failure: string, fallback: Result, task: () => Promise<Result>): Promise<Result> {
  try {
    return await task();
  } catch (error) {
    console.warn(failure, error);
    return fallback;
  }
}

/** The service's answer to whether an address is known; an unknown one may come as a failure. */
async function isKnownToCloud(email: string): Promise<boolean> {
  try {
    return (await fetchSignInMethodsForEmail(secondAuth, email)).length > 0;
  } catch (error) {
    if (codeOf(error) === "auth/user-not-found") return false;
    throw error;
  }
}

class UserDatabase {
  readonly usersKey = "users_data";
  readonly progressKey = "user_progress_data";
  nextUserId = 1;

  private readonly users = storedList<LocalUserRecord>(this.usersKey);
  private readonly sessions = storedList<LocalSessionRecord>(this.progressKey);

  init() {
    return attempt("Error inicializando base de datos:", undefined, async () => {
      this.countOn(await this.users.read());
      console.log("Base de datos de usuarios inicializada");
    });
  }

  getCurrentUser() {
    return attempt("Error obteniendo usuario actual:", null, userStorage.getCurrentUser);
  }

  async registerUser(data: LocalRegistration): Promise<LocalRegistrationResult> {
    const { email, password } = data;
    try {
      if (await isKnownToCloud(email)) return refuse(ALREADY_REGISTERED);
    } catch (error) {
      console.warn("Error verificando email en Firebase:", error);
      return refuse("Error al verificar el correo electrónico");
    }
    try {
      if ((await this.users.read()).some((user) => sameAddress(user.email, email))) return refuse(ALREADY_REGISTERED);
      let account;
      try {
        account = (await createUserWithEmailAndPassword(secondAuth, email, password)).user;
      } catch (error) {
        console.warn("Error creando usuario en Firebase:", error);
        if (codeOf(error) === "auth/email-already-in-use") return this.adoptAccount(data);
        return refuse(`Error al crear el usuario: ${(error as Error).message || "Error desconocido"}`);
      }
      const user = await this.addRecord(data);
      await updateProfile(account, { displayName: fullName(data.firstName, data.lastName) });
      return { user, error: null };
    } catch (error) {
      console.warn("Error registrando usuario:", error);
      return refuse((error as Error).message || "Error desconocido al registrar el usuario");
    }
  }

  /** The cloud knows the address already: whoever has its password joins the list with it. */
  private async adoptAccount(data: LocalRegistration): Promise<LocalRegistrationResult> {
    try {
      await signInWithEmailAndPassword(secondAuth, data.email, data.password);
      return { user: await this.addRecord(data), error: null };
    } catch (error) {
      console.warn("Error sincronizando usuario existente:", error);
      return refuse("Error al sincronizar la cuenta existente");
    }
  }

  private async addRecord({ password, ...details }: LocalRegistration): Promise<LocalUserRecord> {
    const users = await this.users.change((list) => {
      this.countOn(list);
      const record: LocalUserRecord = {
        ...details,
        id: this.nextUserId,
        role: list.length ? "user" : "owner",
        createdAt: new Date().toISOString(),
        progress: { nivelActual: "A1", puntuacionTotal: 0, unidadesCompletadas: 0, tiempoEstudio: 0 },
        preferences: { idioma: "es", notificaciones: true, tema: "light" },
      };
      this.nextUserId += 1;
      return [...list, record];
    });
    return users[users.length - 1];
  }

  /** New ids follow all stored ones, whether or not `init` ran. */
  private countOn(list: LocalUserRecord[]) {
    this.nextUserId = Math.max(this.nextUserId, ...list.map(({ id }) => (id || 0) + 1));
  }

  loginUser(email: string, password: string): Promise<LocalUserRecord | null> {
    return attempt("Error en login:", null, async () => {
      await signInWithEmailAndPassword(secondAuth, email, password);
      const user = (await this.users.read()).find((record) => record.email === email);
      if (!user) return null;
      const seen = { ...user, lastLogin: new Date().toISOString() };
      await this.updateUser(seen);
      return seen;
    });
  }

  /** True only when the password changed, which takes this very account to be signed in. */
  resetPassword(email: string, newPassword: string): Promise<boolean> {
    return attempt("Error al restablecer contraseña:", false, async () => {
      const account = secondAuth.currentUser;
      if (account?.email !== email) return false;
      await updatePassword(account, newPassword);
      return true;
    });
  }

  async emailExists(email: string): Promise<boolean> {
    if (await attempt("Error verificando email en Firebase:", false, () => isKnownToCloud(email))) return true;
    return attempt("Error verificando email:", false, async () =>
      (await this.users.read()).some((user) => sameAddress(user.email, email)),
    );
  }

  getAllUsers() {
    return attempt<LocalUserRecord[]>("Error obteniendo usuarios:", [], () => this.users.read());
  }

  updateUserProgress(userId: number, progress: LocalProgress) {
    return attempt("Error actualizando progreso:", false, () =>
      this.changeUser(userId, (user) => ({ ...user, progress })),
    );
  }

  saveSessionProgress(session: Omit<LocalSessionRecord, "id">): Promise<boolean> {
    return attempt("Error guardando progreso de sesión:", false, async () => {
      await this.sessions.change((list) => [...list, { ...session, id: Date.now() }]);
      return true;
    });
  }

  getUserProgress(userId: number) {
    return attempt<LocalSessionRecord[]>("Error obteniendo progreso:", [], () => this.sessionsOf(userId));
  }

  updateUserPreferences(userId: number, preferences: LocalPreferences) {
    return attempt("Error actualizando preferencias:", false, () =>
      this.changeUser(userId, (user) => ({ ...user, preferences })),
    );
  }

  getUserStats(userId: number): Promise<LocalUserStats | null> {
    return attempt("Error obteniendo estadísticas:", null, async () => {
      const sessions = await this.sessionsOf(userId);
      if (!sessions.length) return null;
      return {
        totalSesiones: sessions.length,
        promedioPuntuacion: sum(sessions, "puntuacion") / sessions.length,
        tiempoTotal: sum(sessions, "tiempo"),
        respuestasCorrectas: sum(sessions, "respuestasCorrectas"),
        totalPreguntas: sum(sessions, "totalPreguntas"),
      };
    });
  }

  isOwner(userId: number) {
    return attempt("Error verificando rol de propietario:", false, () => this.hasRole(userId, ["owner"]));
  }

  isAdminOrOwner(userId: number) {
    return attempt("Error verificando permisos administrativos:", false, () =>
      this.hasRole(userId, ["admin", "owner"]),
    );
  }

  promoteToAdmin(userId: number, ownerId: number): Promise<boolean> {
    return attempt("Error promoviendo usuario:", false, async () => {
      if (await this.isOwner(ownerId)) return this.changeUser(userId, (user) => ({ ...user, role: "admin" }));
      console.warn("Solo el propietario puede promover usuarios");
      return false;
    });
  }

  demoteFromAdmin(userId: number, ownerId: number): Promise<boolean> {
    return attempt("Error degradando usuario:", false, async () => {
      if (await this.isOwner(ownerId)) {
        return this.changeUser(userId, (user) => (user.role === "admin" ? { ...user, role: "user" } : null));
      }
      console.warn("Solo el propietario puede degradar usuarios");
      return false;
    });
  }

  deleteUser(userId: number): Promise<boolean> {
    return attempt("Error eliminando usuario:", false, async () => {
      await this.users.change((list) => list.filter(({ id }) => id !== userId));
      await this.sessions.change((list) => list.filter((session) => session.userId !== userId));
      return true;
    });
  }

  async updateUser(user: LocalUserRecord): Promise<void> {
    await this.changeUser(user.id, () => user);
  }

  getAllProgress() {
    return attempt<LocalSessionRecord[]>("Error obteniendo progreso:", [], () => this.sessions.read());
  }

  private async sessionsOf(userId: number) {
    return (await this.sessions.read()).filter((session) => session.userId === userId);
  }

  private async hasRole(userId: number, roles: LocalUserRecord["role"][]) {
    const user = (await this.users.read()).find(({ id }) => id === userId);
    return !!user && roles.includes(user.role);
  }

  /** Puts another record in the place of one; false when there is none, or `edit` declines. */
  private async changeUser(userId: number, edit: (user: LocalUserRecord) => LocalUserRecord | null) {
    let changed = false;
    await this.users.change((list) =>
      list.map((user) => {
        const edited = user.id === userId ? edit(user) : null;
        changed ||= edited !== null;
        return edited ?? user;
      }),
    );
    return changed;
  }
}

export const userDB = new UserDatabase();
