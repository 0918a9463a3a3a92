#include "progress/ProposalManager.h"

#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(ProposalManager)

bool ProposalManager::IsTimerChestAvailable() const {
    const ProgressManager& progress = ProgressManager::Instance();
    const float minutes = progress.LastTimerChestNumber == 0
                              ? minutesFirstTimerChest
                              : float(progress.GetInGameAbTestData().minutesBetweenFreeChest);
    return progress.GetBattleCount() >= minMatchesForTimerChest &&
           DateTime::Now() - progress.LastTimerChestDate >= minutes * 60;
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
