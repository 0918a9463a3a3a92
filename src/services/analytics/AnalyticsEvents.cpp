/*
 * Turns a step number of the first match into its reported name by position in a fixed table.
 */
#include "services/analytics/AnalyticsEvents.h"

#include <array>

namespace GameFlow {

namespace {

// The order is the numbering: index i holds the name with prefix i + 1, so a new step in the
// middle shifts the ones after it.
constexpr std::array events = {"1_video_watched",
                               "2_match_start",
                               "3_targeting",
                               "4_first_shot",
                               "5_bot_first_shot",
                               "6_change_weapon",
                               "7_choose_weapon",
                               "8_second_shot",
                               "9_bot_second_shot",
                               "10_drive",
                               "11_box_pick_up",
                               "12_second_change_weapon",
                               "13_second_choose_weapon",
                               "14_third_shot",
                               "15_bot_third_shot",
                               "16_complete",
                               "17_chest"};

}

const char* AnalyticsEvents::GetTutorStepName(int stepNumber) {
    // Step 3 reads index 2, "3_targeting"; 0 and 18 are out of range and read index 0.
    const bool isKnown = stepNumber >= 1 && stepNumber <= int(events.size());
    return events[isKnown ? std::size_t(stepNumber - 1) : 0];
}

}
