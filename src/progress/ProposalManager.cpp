#include "progress/ProposalManager.h"

#include "foundation/LocalizationManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>
#include <cstdio>

namespace GameFlow {

COMPONENT(ProposalManager)

double ProposalManager::GetTimeNeed(double pauseSeconds, const DateTime& since) {
    return std::max(0.0, pauseSeconds - (DateTimeNowWithOffSet() - since));
}

std::string ProposalManager::GetProposalTimeString(double seconds) const {
    return seconds > 0 ? ConvertTimeSpanToString(seconds)
                       : LocalizationManager::LocalizedStringOrSource("ui.proposals.available");
}

// Whole days are left out.
std::string ProposalManager::ConvertTimeSpanToString(double seconds) {
    const int whole = int(seconds);
    char text[32];
    std::snprintf(text, sizeof text, "%02d : %02d : %02d", whole / 3600 % 24, whole / 60 % 60, whole % 60);
    return text;
}

bool ProposalManager::IsTimerChestAvailable() const {
    return ProgressManager::Instance().GetBattleCount() >= minMatchesForTimerChest &&
           GetTimerChestTimeNeed() == 0;
}

double ProposalManager::GetTimerChestTimeNeed() const {
    return GetTimeNeed(GetMinutesBetweenTimerChest() * 60, ProgressManager::Instance().LastTimerChestDate);
}

float ProposalManager::GetMinutesBetweenTimerChest() const {
    const ProgressManager& progress = ProgressManager::Instance();
    return progress.LastTimerChestNumber == 0 ? minutesFirstTimerChest
                                              : float(progress.GetInGameAbTestData().minutesBetweenFreeChest);
}

bool ProposalManager::ShouldDailyMissionButtonShow() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const InGameAbTestData& tuning = progress.GetInGameAbTestData();
    return tuning.isNewMissionsAchievementsAllowed ||
           progress.GetBattleCount() >= tuning.BattleCountForDailyMissionShow;
}

bool ProposalManager::HasFreeResultChest() const {
    return ProgressManager::Instance().GetBattleCount() <= matchesWithFreeChestOnResult;
}

OpenButtonType ProposalManager::GetResultOpenButtonType(ResultScreenType) const {
    return HasFreeResultChest() ? OpenButtonType::FreeChest : OpenButtonType::Video;
}

RouletteChestType ProposalManager::GetRouletteChestType() const {
    return HasFreeResultChest() ? RouletteChestType::Free : RouletteChestType::Ad;
}

}
