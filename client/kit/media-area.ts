/** Films, pictures, the large working surface and the moving background: no first paint needs them. */
import { startBackdrop } from "./backdrop/backdrop";
import "./edit-art/edit-art";
import "./players/ZmIntro";
import "./viewer/viewer";

startBackdrop();
