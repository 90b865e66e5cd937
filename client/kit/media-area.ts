/** Films, pictures and the large working surface: pieces that screens find by name and no first paint needs. */
import "./players/ZmIntro";
import "./viewer/viewer";
