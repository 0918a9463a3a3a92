#pragma once

namespace GameFlow {

/// Names of the steps that are reported during the start of the game and the first match.
struct AnalyticsEvents {
    static constexpr auto TechnicalEvent = "technical";
    static constexpr auto TechnicalFirebaseEvent = "firebase_technical";
    static constexpr auto Tutorial = "tutorial";

    // Steps of the start of the game. Reports put a number in front, as in "01_start_integrations".
    static constexpr auto StartIntegrations = "_start_integrations";
    static constexpr auto FinishIntegrations = "_finish_integrations";
    static constexpr auto StartLoadManagers = "_start_load_managers";
    static constexpr auto FinishLoadManagers = "_finish_load_managers";
    static constexpr auto FirebaseConfigInitStart = "_firebase_config_init_start";
    static constexpr auto FirebaseConfigInitFinish = "_firebase_config_init_finish";
    static constexpr auto FirebaseConfigFetched = "_firebase_config_fetched";

    /// Returns the name of a step of the first match, like "3_targeting". Steps count from 1; an unknown
    /// number returns the first name.
    static const char* GetTutorStepName(int stepNumber);
};

}
