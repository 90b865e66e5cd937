// What the start page publishes.
import "../pipeline/zm-ats";
