#pragma once

#include "battle/AchivementInfo.h"

#include <string>

namespace GameFlow {

class IGameServices;

/// How far the player is with something that the platform rewards in its own way. It is stored under the name
/// that the platform has given it.
class AchievementBase {
public:
    AchievementBase(AchivementType type, std::string id, int stepsCount);

    /// One as the platform tells of it, maybe after a win on another phone.
    AchievementBase(std::string id, bool isReached);

    AchivementType GetCurrentType() const { return _currentType; }
    const std::string& GetAchievementID() const { return _achievementID; }

    float GetProgress() const;  ///< Steps.
    void SetProgress(float progress);
    double GetProgressInPercent() const;

    /// Only takes a progress that is no less than before.
    void ChangeProgress(float progress);

    // Both stay true for ever.
    bool IsReached() const;
    void SetReached();
    bool IsShown() const;

    /// Lets the platform show its own banner, once.
    void ForceShow(IGameServices& platform);
    bool IsScoreReported = false;  ///< The platform knows of the progress.

private:
    AchivementType _currentType = AchivementType::None;
    std::string _achievementID;
    int _stepsCount = 1;
};

}
