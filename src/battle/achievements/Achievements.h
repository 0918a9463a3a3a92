#pragma once

#include "battle/achievements/AchievementBase.h"
#include "engine/core/Enum.h"

#include <map>
#include <string_view>

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(LevelType)

/// The player's long-term achievements, by their type. Empty until the game has achievements in the game
/// services of devices.
class Achievements {
public:
    /// Reads the achievements from a CSV table with the columns type, name, steps and id in the game service.
    /// Rows without a type or steps are skipped.
    void InitializeAchievements(std::string_view table);

    // Called by the AchivementsManager, to count the player's progress while it exists.
    void Subscribe();
    void Unsubscribe();

    // Add to the progress of an achievement, or set it. Types that aren't in the table are ignored.
    void AddProgress(AchivementType type, float steps);
    void ChangeProgress(AchivementType type, float progress);

    const std::map<AchivementType, AchievementBase>& GetAchievements() const { return _achievements; }

private:
    AchievementBase* Find(AchivementType type);
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void ProgressManager_OnMatchWin(int wins, LevelType levelType);

    std::map<AchivementType, AchievementBase> _achievements;
};

}
