#pragma once

#include "progress/missions/DailyMissionBase.h"

namespace GameFlow {

/// A mission to do something once.
class DailyMissionBaseBool : public DailyMissionBase {
    FIELDS(DailyMissionBaseBool, DailyMissionBase)

public:
    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;
};

}
