import { offer } from "../common/surface";

offer(() => import("./area"), ["UploadScreen", "DashboardScreen"]);
