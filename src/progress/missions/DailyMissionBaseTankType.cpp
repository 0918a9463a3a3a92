/*
 * Turns the mission with a goal of 1 into one about a single type of tank. The type is drawn when
 * the mission is generated, stored as a fifth part of the text, and shown by the tank's name where
 * other missions show a number.
 */
#include "progress/missions/DailyMissionBaseTankType.h"

#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/StringExtension.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

namespace GameFlow {

COMPONENT(DailyMissionBaseTankType)

void DailyMissionBaseTankType::SetValue(float newValue) {
    // The argument is a type, not an amount, so it must not reach the base class as progress.
    // Other types leave the mission as it is.
    if (TankType(newValue) == _targetTank)
        DailyMissionBaseBool::SetValue(1);
}

void DailyMissionBaseTankType::Generate(int cell) {
    DailyMissionBaseBool::Generate(cell);
    ChooseTarget();
}

int DailyMissionBaseTankType::GenerateWithAppropriateReward(int cell) {
    const int index = DailyMissionBaseBool::GenerateWithAppropriateReward(cell);
    ChooseTarget();
    return index;
}

void DailyMissionBaseTankType::ChooseTarget() {
    _targetTank = ArrayExtension::RandomObject(ContentManager::Instance().allTanks)->type;
}

std::string DailyMissionBaseTankType::GetDescriptionNumber() const {
    const GUITank* tank = ContentManager::Instance().GetTankByType(_targetTank);
    return tank ? tank->GetTankNameLocalization() : "";
}

std::string DailyMissionBaseTankType::StringForSave() const {
    return DailyMissionBaseBool::StringForSave() + ";" + std::to_string(int(_targetTank));
}

bool DailyMissionBaseTankType::CustomLoad(const std::vector<std::string>& parts) {
    // A text with just the four common parts falls back to type 1.
    _targetTank =
        TankType(parts.size() > CUSTOM_1_INDEX ? StringExtension::ParseInt(parts[CUSTOM_1_INDEX], 1) : 1);
    // The pointer becomes a bool: if no tank has the stored type, LoadMission returns false.
    return ContentManager::Instance().GetTankByType(_targetTank);
}

}
