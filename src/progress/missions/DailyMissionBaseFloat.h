#pragma once

#include "progress/missions/DailyMissionBase.h"

namespace GameFlow {

/// A mission to reach an amount, such as damage or miles.
class DailyMissionBaseFloat : public DailyMissionBase {
    FIELDS(DailyMissionBaseFloat, DailyMissionBase, possibleValue)

public:
    std::vector<float> possibleValue;  ///< Possible necessary values: as many as in possibleReward.

    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;

protected:
    std::string GetDescriptionNumber() const override;
};

}
