/** Pieces of the kit that outside scripts find by name, whether or not a screen has used them yet. */
import "./compare/ZmCompare";
import "./dialog/ZmDialog";
import "./notes/ZmExample";
import "./notes/ZmInfo";
