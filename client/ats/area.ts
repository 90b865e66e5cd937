// What the ATS check and the matches publish.
import "./pipeline/zm-ats";
