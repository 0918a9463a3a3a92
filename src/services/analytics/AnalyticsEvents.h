#pragma once

namespace GameFlow {

/// The steps by which reports follow the start of the game and the first match.
struct AnalyticsEvents {
    static constexpr auto TechnicalEvent = "technical";
    static constexpr auto TechnicalFirebaseEvent = "firebase_technical";
    static constexpr auto Tutorial = "tutorial";

    // Steps of the start. Their number comes before them, like "01_start_integrations".
    static constexpr auto StartIntegrations = "_start_integrations";
    static constexpr auto FinishIntegrations = "_finish_integrations";
    static constexpr auto StartLoadManagers = "_start_load_managers";
    static constexpr auto FinishLoadManagers = "_finish_load_managers";
    static constexpr auto FirebaseConfigInitStart = "_firebase_config_init_start";
    static constexpr auto FirebaseConfigInitFinish = "_firebase_config_init_finish";
    static constexpr auto FirebaseConfigFetched = "_firebase_config_fetched";

    /// A step of the first match, from 1 on. Unknown ones count as the first.
    static const char* GetTutorStepName(int stepNumber);
};

}
