import { UserService } from "@/session/userService";

const { loginUser, registerUser, getCurrentUser } = UserService;

/** The part of the user service that the trial screens need. */
const simpleUserService = { loginUser, registerUser, getCurrentUser };

export default simpleUserService;
