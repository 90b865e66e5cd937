/*
 * Holds back the reply with suggestions until the typed skill has been added, then checks that the
 * late reply does not offer it again.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { type } from "../../common/testing/hands";
import { UploadSkillsBox } from "./UploadSkillsBox";

test("a suggestion that comes after its skill was added is not offered again", async () => {
  const late = heldReply();
  const backend = backendDouble({ suggest_skills: late.reply });
  render(<UploadSkillsBox profileSkills={[]} />);
  const field = screen.getByPlaceholderText("Add a skill");
  type(field, "Terraform");
  // The request must be under way before Enter is pressed; otherwise no reply would come late.
  await vi.waitFor(() => expect(backend.times("suggest_skills")).toBe(1));
  fireEvent.keyDown(field, { key: "Enter" });
  late.send({ suggestions: ["Terraform"] });
  await vi.waitFor(() => screen.getByText("Terraform"));
  // Gives the late reply time to be rendered, since a missing button proves nothing before that.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(screen.queryByText("+ Terraform")).toBeNull();
});
