/*
 * Supplies made-up postings for tests, from a long pasted one with company talk and benefits to
 * single sentences with a list of skills. All are built by one helper that leaves place, country
 * and seniority blank.
 */
import type { ScoredJob } from "../../jobs/match/posting";

/**
 * The id hangs on the title alone, so two jobs with the same title share an id even at different
 * companies.
 */
export const jobOf = (title: string, company: string, desc: string, skills: string[] = []): ScoredJob => ({
  id: `job-${title}`,
  title,
  company,
  desc,
  skills,
  location: "",
  country: "",
  remote: false,
  seniority: "",
});

/** As somebody would paste it from a board: no tags, and much that is no demand. */
export const PASTED = jobOf(
  "Senior Platform Engineer (m/f/d)",
  "Harbourlight",
  `About us
Harbourlight moves freight for 4,000 shippers. We are 120 people and growing.

What you'll do
• Design and run the services behind our billing platform
• Reduce latency and cloud costs as traffic grows
• Mentor engineers and review their code
• Manage our infrastructure with Terraform

What we're looking for
• 5+ years of experience with Go or Python
• Solid knowledge of PostgreSQL, Kafka and Kubernetes
• You have built CI/CD pipelines
• Rust is a plus

Benefits
• 30 days of holiday and a training budget`,
);

/**
 * Ansible stands only in the list of skills, while AWS and Docker are in the description too.
 */
export const CLOUD = jobOf(
  "Cloud Engineer",
  "Meerdijk Savings",
  "Responsibilities\n- Cut our AWS cost by moving jobs to cheaper machines\n- Keep the Docker images small",
  ["AWS", "Docker", "Ansible"],
);

/**
 * GraphQL is listed but not described, unlike the other two.
 */
export const WEB = jobOf(
  "Django Developer",
  "Loon Island",
  "You will build REST APIs for our customers. You know Django well.",
  ["Django", "REST APIs", "GraphQL"],
);

/**
 * The description says "dress wounds" where the list says "Wound care", so the exact term is
 * missing from the text.
 */
export const NURSING = jobOf("Registered Nurse", "St Anne", "You will dress wounds on the ward.", ["Wound care"]);
