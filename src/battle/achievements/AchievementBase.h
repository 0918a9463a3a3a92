#pragma once

#include "battle/AchivementInfo.h"

#include <string>

namespace GameFlow {

class IGameServices;

/// The player's progress towards an achievement in the device's game service. The progress is saved under the
/// achievement's id in this service.
class AchievementBase {
public:
    AchievementBase(AchivementType type, std::string id, int stepsCount);

    /// An achievement as the device's game service reports it. The player may have reached it on another
    /// device.
    AchievementBase(std::string id, bool isReached);

    AchivementType GetCurrentType() const { return _currentType; }
    const std::string& GetAchievementID() const { return _achievementID; }

    float GetProgress() const;  ///< Steps towards the achievement that the player has done.
    void SetProgress(float progress);
    double GetProgressInPercent() const;

    /// Sets the progress, unless the new progress is lower than the current one.
    void ChangeProgress(float progress);

    // Whether the player has reached the achievement, and whether the device's game service has shown a
    // banner for it. Once true, both stay true.
    bool IsReached() const;
    void SetReached();
    bool IsShown() const;

    /// Lets the device's game service show its own banner for the achievement, once only.
    void ForceShow(IGameServices& platform);
    bool IsScoreReported = false;  ///< Not used.

private:
    AchivementType _currentType = AchivementType::None;
    std::string _achievementID;
    int _stepsCount = 1;
};

}
