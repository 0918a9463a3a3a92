#pragma once

#include "engine/core/Enum.h"
#include "progress/missions/DailyMissionBaseBool.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// A mission to destroy a tank of a certain type.
class DailyMissionBaseTankType : public DailyMissionBaseBool {
    FIELDS(DailyMissionBaseTankType, DailyMissionBaseBool)

public:
    TankType GetTargetTank() const { return _targetTank; }

    /// Takes the type of a destroyed tank as a number, and completes the mission if that is the wanted type.
    void SetValue(float newValue) override;

    void Generate(int cell) override;
    int GenerateWithAppropriateReward(int cell) override;

protected:
    std::string GetDescriptionNumber() const override;
    std::string StringForSave() const override;
    bool CustomLoad(const std::vector<std::string>& parts) override;

private:
    // Index of the tank's type in the stored text, behind the parts that all missions have.
    static constexpr int CUSTOM_1_INDEX = 4;

    void ChooseTarget();

    TankType _targetTank{};
};

}
