/*
 * Holds one mission's progress, goal and reward, tells analytics when it is completed, and stores
 * it as text with semicolons between the parts. A mission gets its state either from one of the
 * two generating methods or from LoadMission. After that SetValue moves the progress and completes
 * the mission once. Derived classes set the goal after the base class has drawn the reward, and
 * may add parts to the stored text through StringForSave and read them back in CustomLoad.
 */
#include "progress/missions/DailyMissionBase.h"

#include "battle/achievements/AchivementsManager.h"
#include "engine/core/Random.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/GameEvents.h"
#include "foundation/kinds/GameState.h"
#include "foundation/LocalizationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <sstream>

namespace GameFlow {

COMPONENT(DailyMissionBase)

namespace {

using Parameters = AnalyticsKeys::ParametersKeys;

/// Indices of the parts of the text that stores a mission. Derived classes may add more parts.
enum SavedPart { CURRENT_VALUE_INDEX, NECESSARY_VALUE_INDEX, REWARD_VALUE_INDEX, DAILY_MISSION_REWARD_INDEX };

}

// Progress that does not complete the mission is not stored by SetValue, so these events are what
// saves it.
void DailyMissionBase::OnEnable() {
    Listen(GameEvents::OnGameStateChanged, &DailyMissionBase::GameManager_OnGameStateChanged);
    Listen(GameEvents::OnGameUnload, &DailyMissionBase::SaveMission);
    // The device may end the game while it is in the background, without a further event.
    Listen(GameEvents::OnGamePause, [this](bool) { SaveMission(); });
}

// A lost tournament, and a match that the player leaves, lead to the menu without a result.
void DailyMissionBase::GameManager_OnGameStateChanged(GameState, GameState state) {
    if (state == GameState::Result || state == GameState::Menu)
        SaveMission();
}

void DailyMissionBase::SetValue(float newValue) {
    // A completed mission stays completed in this object, whatever values follow. With a goal of
    // 30, the step from 20 to 31 reports completion and the step from 31 to 35 does not.
    const bool isCompletedNow = !_isMissionComplete && newValue >= _necessaryValue;
    if (isCompletedNow) {
        // The flag has to be set before the report and before OnValueChange, so that code reached
        // from either already sees the mission as complete.
        _isMissionComplete = true;
        ReportCompletion();
    }
    // exchange stores the new value and returns the old one, so setting the same value again
    // raises no event.
    if (std::exchange(_currentValue, newValue) != newValue)
        OnValueChange();
    // Saved at once: LoadMission derives completion from the stored values, so a restart does not
    // report the mission a second time.
    if (isCompletedNow)
        SaveMission();
}

void DailyMissionBase::ReportCompletion() const {
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    // Slots count from 1 in reports, so the mission with index 0 is sent as slot 1.
    analytics.SendEvent(AnalyticsKeys::DAILY_MISSION,
                        {{Parameters::SLOT_NUMBER, _missionNumber + 1},
                         {Parameters::MISSION_ID, StringExtension::PascalToSnakeCase(NameOf(type))},
                         {Parameters::MISSION_REWARD, _rewardValue},
                         {Parameters::MISSION_REWARD_TYPE, std::string(NameOf(rewardType))}});
    if (AchivementsManager::Instance().IsAllMissionComplete())
        analytics.SendEvent(AnalyticsKeys::DAILY_CHEST_COMPLITED);
}

const std::string& DailyMissionBase::GetDescription() {
    // The text is built once and then kept, so the goal has to be set before the first call.
    if (_description.empty())
        _description = LocalizationManager::LocalizedStringOrSource(firstKey) + " " + GetDescriptionNumber() +
                       " " + LocalizationManager::LocalizedStringOrSource(secondKey);
    return _description;
}

std::string DailyMissionBase::GetDescriptionNumber() const {
    return StringExtension::FormatNumber(_necessaryValue);
}

void DailyMissionBase::Generate(int cell) {
    SetReward(cell, Random::Range(0, int(possibleReward.size())));
    // The derived classes set the goal after this call, so the event can name the type but not the
    // goal.
    AnalyticsManager::Instance().SendEvent(
        AnalyticsKeys::DAILY_MISSION, {{Parameters::NAME, StringExtension::PascalToSnakeCase(NameOf(type))},
                                       {Parameters::Action, std::string("get")}});
}

int DailyMissionBase::GenerateWithAppropriateReward(int cell) {
    // The upper bound is exclusive: four rewards give an index from 0 to 2. Derived classes use
    // the returned index to pick a goal that matches the reward.
    const int index = Random::Range(0, int(possibleReward.size()) - 1);
    SetReward(cell, index);
    return index;
}

void DailyMissionBase::SetReward(int cell, int rewardIndex) {
    _missionNumber = cell;
    _rewardValue = possibleReward.at(rewardIndex);
    // Draws 1 or 2, which are Gems and Coins, so Random itself is not handed out.
    _dailyMissionReward =
        rewardType == DailyMissionReward::Random ? DailyMissionReward(Random::Range(1, 3)) : rewardType;
}

std::string DailyMissionBase::GetPrefsKey() const {
    return "daily_mission_" + std::string(NameOf(type));
}

void DailyMissionBase::SaveMission() {
    CustomPlayerPrefs::SetString(GetPrefsKey(), StringForSave());
}

// The order has to match SavedPart. A reward of 50 coins ends the base text with ";50;2", and
// parts of derived classes follow behind it.
std::string DailyMissionBase::StringForSave() const {
    return StringExtension::FormatNumber(_currentValue) + ";" +
           StringExtension::FormatNumber(_necessaryValue) + ";" + std::to_string(_rewardValue) + ";" +
           std::to_string(int(_dailyMissionReward));
}

bool DailyMissionBase::LoadMission(int cell) {
    // The cell is not part of the stored text, so the caller has to supply it again.
    _missionNumber = cell;
    std::istringstream text(CustomPlayerPrefs::GetString(GetPrefsKey()));
    std::vector<std::string> parts;
    for (std::string part; std::getline(text, part, ';');)
        parts.push_back(part);
    // An empty text yields no parts and counts as not stored. Fewer than four parts leave
    // progress, goal and reward untouched.
    if (parts.size() <= DAILY_MISSION_REWARD_INDEX)
        return false;
    _currentValue = StringExtension::ParseFloat(parts[CURRENT_VALUE_INDEX], 0);
    _necessaryValue = StringExtension::ParseFloat(parts[NECESSARY_VALUE_INDEX], 0);
    _rewardValue = StringExtension::ParseInt(parts[REWARD_VALUE_INDEX], 0);
    _dailyMissionReward = DailyMissionReward(StringExtension::ParseInt(parts[DAILY_MISSION_REWARD_INDEX], 0));
    _isMissionComplete = _currentValue >= _necessaryValue;
    // A derived class can still reject the mission here, but by then the fields above have been
    // overwritten.
    return CustomLoad(parts);
}

}
