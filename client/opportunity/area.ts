import "./entry/CeOpportunityEntry";
