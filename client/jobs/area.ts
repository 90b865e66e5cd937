// What the job board publishes.
import "./data";
