#pragma once

#include "engine/core/Enum.h"
#include "progress/missions/DailyMissionBaseBool.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// A mission to beat one certain tank.
class DailyMissionBaseTankType : public DailyMissionBaseBool {
    FIELDS(DailyMissionBaseTankType, DailyMissionBaseBool)

public:
    TankType GetTargetTank() const { return _targetTank; }

    /// The number of the tank that was beaten.
    void SetValue(float newValue) override;

    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;

protected:
    std::string GetDescriptionNumber() const override;
    std::string StringForSave() const override;
    bool CustomLoad(const std::vector<std::string>& parts) override;

private:
    static constexpr int CUSTOM_1_INDEX = 4;  // Behind what all missions store.

    void ChooseTarget();

    TankType _targetTank{};
};

}
