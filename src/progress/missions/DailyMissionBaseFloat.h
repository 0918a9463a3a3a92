#pragma once

#include "progress/missions/DailyMissionBase.h"

namespace GameFlow {

/// A mission to get so much of something, like damage or miles.
class DailyMissionBaseFloat : public DailyMissionBase {
    FIELDS(DailyMissionBaseFloat, DailyMissionBase, possibleValue)

public:
    std::vector<float> possibleValue;  ///< As many as there are rewards.

    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;

protected:
    std::string GetDescriptionNumber() const override;
};

}
