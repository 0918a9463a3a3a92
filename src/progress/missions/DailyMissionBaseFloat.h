#pragma once

#include "progress/missions/DailyMissionBase.h"

namespace GameFlow {

/// A mission to reach an amount, such as damage or miles.
class DailyMissionBaseFloat : public DailyMissionBase {
    FIELDS(DailyMissionBaseFloat, DailyMissionBase, possibleValue)

public:
    /// Possible necessary values, one for each entry of possibleReward.
    std::vector<float> possibleValue;

    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;

protected:
    std::string GetDescriptionNumber() const override;
};

}
