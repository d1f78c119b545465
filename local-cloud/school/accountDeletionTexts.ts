/** The texts may hold HTML. */
const es = {
  name: "Español",
  title: "Eliminar tu cuenta",
  introduction:
    "Aquí puedes eliminar tu cuenta de Solvaria y los datos asociados a ella. Se eliminan en el momento y no se pueden recuperar.",
  deletedHeading: "Qué se elimina",
  deleted: [
    "tu cuenta y tu perfil, con tus datos personales y tu foto",
    "tu progreso en los cursos",
    "tus mensajes, tus chats privados y lo que has publicado en el foro",
    "tus avisos y el registro de tu teléfono para recibirlos",
  ],
  device: "Lo que la aplicación guarda en tu teléfono, como la agenda de estudio, desaparece cuando la desinstalas.",
  formHeading: "Confirma que eres tú",
  email: "Correo electrónico",
  password: "Contraseña",
  sure: "Entiendo que mi cuenta y mis datos se eliminan para siempre.",
  button: "Eliminar mi cuenta",
  noPassword:
    "¿No tienes contraseña porque entras con Google, o la has olvidado? Pulsa «Cerrar sesión» en tu perfil de la aplicación. En la página de entrada escribe tu correo y pulsa «Forgot your password?». Elige una contraseña con el enlace que recibes, y vuelve a esta página.",
  wrong: "El correo o la contraseña no son correctos.",
  problems: {
    NOT_SURE: "Marca la casilla para confirmar.",
    TOO_MANY_ATTEMPTS_TRY_LATER: "Demasiados intentos. Espera un minuto y vuelve a probar.",
    USER_DISABLED: "Esta cuenta está deshabilitada. Escribe a la escuela para eliminarla.",
  },
  doneTitle: "Tu cuenta está eliminada",
  done: "Hemos eliminado tu cuenta y los datos asociados. Gracias por haber aprendido con nosotros.",
};

export type DeletionTexts = Omit<typeof es, "problems"> & {
  /** By the reason of the refusal. */
  problems: Record<string, string>;
};

export const deletionTexts: Record<string, DeletionTexts> = {
  es,
  ar: {
    name: "العربية",
    title: "حذف حسابك",
    introduction: "يمكنك هنا حذف حسابك في Solvaria والبيانات المرتبطة به. يتم الحذف فورًا ولا يمكن استرجاع البيانات.",
    deletedHeading: "ما الذي يُحذف",
    deleted: [
      "حسابك وملفك الشخصي، مع بياناتك الشخصية وصورتك",
      "تقدّمك في الدورات",
      "رسائلك ومحادثاتك الخاصة وما نشرته في المنتدى",
      "إشعاراتك وتسجيل هاتفك لاستقبالها",
    ],
    device: "ما يحفظه التطبيق في هاتفك، مثل مفكرة الدراسة، يختفي عند إزالة التطبيق.",
    formHeading: "أكّد هويتك",
    email: "البريد الإلكتروني",
    password: "كلمة المرور",
    sure: "أفهم أن حسابي وبياناتي ستُحذف نهائيًا.",
    button: "حذف حسابي",
    noPassword:
      "ليست لديك كلمة مرور لأنك تدخل بحساب Google، أو نسيتها؟ اضغط <bdi>«Cerrar sesión»</bdi> في ملفك الشخصي بالتطبيق. في صفحة الدخول اكتب بريدك واضغط «هل نسيت كلمة المرور؟». اختر كلمة مرور بالرابط الذي يصلك، ثم عُد إلى هذه الصفحة.",
    wrong: "البريد الإلكتروني أو كلمة المرور غير صحيحة.",
    problems: {
      NOT_SURE: "ضع علامة في المربع للتأكيد.",
      TOO_MANY_ATTEMPTS_TRY_LATER: "محاولات كثيرة. انتظر دقيقة ثم حاول مجددًا.",
      USER_DISABLED: "هذا الحساب معطّل. اكتب إلى المدرسة لحذفه.",
    },
    doneTitle: "تم حذف حسابك",
    done: "حذفنا حسابك والبيانات المرتبطة به. شكرًا لأنك تعلّمت معنا.",
  },
  fr: {
    name: "Français",
    title: "Supprimer votre compte",
    introduction:
      "Vous pouvez supprimer ici votre compte Solvaria et les données qui y sont liées. La suppression est immédiate et définitive.",
    deletedHeading: "Ce qui est supprimé",
    deleted: [
      "votre compte et votre profil, avec vos données personnelles et votre photo",
      "votre progression dans les cours",
      "vos messages, vos discussions privées et vos publications sur le forum",
      "vos notifications et l’enregistrement de votre téléphone pour les recevoir",
    ],
    device:
      "Ce que l’application garde sur votre téléphone, comme l’agenda d’étude, disparaît quand vous la désinstallez.",
    formHeading: "Confirmez votre identité",
    email: "Adresse e-mail",
    password: "Mot de passe",
    sure: "Je comprends que mon compte et mes données seront supprimés définitivement.",
    button: "Supprimer mon compte",
    noPassword:
      "Vous n’avez pas de mot de passe parce que vous utilisez Google, ou vous l’avez oublié ? Touchez « Cerrar sesión » dans votre profil de l’application. Sur la page de connexion, écrivez votre e-mail et touchez « Mot de passe oublié ? ». Choisissez un mot de passe avec le lien reçu, puis revenez sur cette page.",
    wrong: "L’adresse e-mail ou le mot de passe est incorrect.",
    problems: {
      NOT_SURE: "Cochez la case pour confirmer.",
      TOO_MANY_ATTEMPTS_TRY_LATER: "Trop de tentatives. Attendez une minute et réessayez.",
      USER_DISABLED: "Ce compte est désactivé. Écrivez à l’école pour le supprimer.",
    },
    doneTitle: "Votre compte est supprimé",
    done: "Nous avons supprimé votre compte et les données qui y étaient liées. Merci d’avoir appris avec nous.",
  },
  en: {
    name: "English",
    title: "Delete your account",
    introduction:
      "Here you can delete your Solvaria account and the data that belongs to it. It is deleted at once and cannot be recovered.",
    deletedHeading: "What is deleted",
    deleted: [
      "your account and your profile, with your personal data and your picture",
      "your progress in the courses",
      "your messages, your private chats and what you have posted in the forum",
      "your notices and your phone’s registration to receive them",
    ],
    device: "What the app keeps on your phone, such as the study agenda, disappears when you uninstall it.",
    formHeading: "Confirm that it is you",
    email: "E-mail",
    password: "Password",
    sure: "I understand that my account and my data will be deleted for good.",
    button: "Delete my account",
    noPassword:
      "No password because you sign in with Google, or forgotten it? Tap “Cerrar sesión” in your profile in the app. On the sign-in page, type your e-mail and tap “Forgot your password?”. Choose a password with the link that you get, and come back to this page.",
    wrong: "The e-mail or the password is not correct.",
    problems: {
      NOT_SURE: "Tick the box to confirm.",
      TOO_MANY_ATTEMPTS_TRY_LATER: "Too many attempts. Wait a minute and try again.",
      USER_DISABLED: "This account is disabled. Write to the school to have it deleted.",
    },
    doneTitle: "Your account is deleted",
    done: "We have deleted your account and the data that belonged to it. Thank you for learning with us.",
  },
};
