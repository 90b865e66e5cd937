/*
 * Wraps work as a child task that takes one order and returns its result.
 */
import { childTask } from "../heavy/child-task";
import { type Order, work } from "./work";

export default childTask(async (order: Order) => work(order));
