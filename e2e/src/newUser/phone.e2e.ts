/*
 * Runs the shared first-month flow of a new user in the phone layout.
 */
import { runInLayout } from "../harness";
import { testNewUsersFirstMonth } from "./testNewUsersFirstMonth";

runInLayout("phone", testNewUsersFirstMonth);
