#pragma once

#include "battle/achievements/AchievementBase.h"
#include "engine/core/Enum.h"

#include <map>
#include <string_view>

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(LevelType)

/// The long-term goals, by what they count. The game has none as long as the platforms know of none.
class Achievements {
public:
    /// Reads them from a table: type, name, steps, and the name on the platform. Other rows are left out.
    void InitializeAchievements(std::string_view table);

    // From now on they count what the player does, or no longer.
    void Subscribe();
    void Unsubscribe();

    // What is not in the table counts nothing.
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
