#pragma once

#include "progress/achievements/AchievementBase.h"

#include <map>
#include <string_view>

namespace GameFlow {

/// The long-term goals, by what they count. The game has none as long as the platforms know of none.
class Achievements {
public:
    /// Reads them from a table: type, name, steps, and the name on the platform. Other rows are left out.
    void InitializeAchievements(std::string_view table);

    // What is not in the table counts nothing.
    void AddProgress(AchivementType type, float steps);
    void ChangeProgress(AchivementType type, float progress);

    const std::map<AchivementType, AchievementBase>& GetAchievements() const { return _achievements; }

private:
    AchievementBase* Find(AchivementType type);

    std::map<AchivementType, AchievementBase> _achievements;
};

}
