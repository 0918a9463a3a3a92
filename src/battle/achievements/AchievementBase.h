#pragma once

#include "battle/AchivementInfo.h"

#include <string>

namespace GameFlow {

class IGameServices;

/// An achievement in the device's game service, and the player's progress, which is saved under its id.
class AchievementBase {
public:
    AchievementBase(AchivementType type, std::string id, int stepsCount);

    /// The achievement as the game service reports it. The player may have reached it on another device.
    AchievementBase(std::string id, bool isReached);

    AchivementType GetCurrentType() const { return _currentType; }
    const std::string& GetAchievementID() const { return _achievementID; }

    float GetProgress() const;  ///< The number of steps that the player has done.
    void SetProgress(float progress);
    double GetProgressInPercent() const;

    /// Raises the progress. A lower value changes nothing.
    void ChangeProgress(float progress);

    // Whether the player has reached the achievement, and whether the game service has shown its banner. Once
    // true, both stay true.
    bool IsReached() const;
    void SetReached();
    bool IsShown() const;

    /// Lets the game service show its banner for the achievement, once only.
    void ForceShow(IGameServices& platform);
    bool IsScoreReported = false;  ///< Never read.

private:
    AchivementType _currentType = AchivementType::None;
    std::string _achievementID;
    int _stepsCount = 1;
};

}
