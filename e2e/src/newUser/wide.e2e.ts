/*
 * Runs the shared first-month flow of a new user in the wide layout.
 */
import { runInLayout } from "../harness";
import { testNewUsersFirstMonth } from "./testNewUsersFirstMonth";

runInLayout("wide", testNewUsersFirstMonth);
