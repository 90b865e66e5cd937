import "./entry/CeOpportunityEntry";
import "./rescue/CeApplicationRescue";
