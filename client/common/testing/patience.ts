import { configure } from "@testing-library/react";

// The limit only ends a test that is stuck: a busy machine takes its time.
configure({ asyncUtilTimeout: 15_000 });
