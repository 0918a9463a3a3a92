#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "progress/missions/DailyMissionType.h"

#include <string>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(GameState)

/// A daily mission. AchivementsManager chooses the missions of each day and sets the player's progress.
/// templates/catalogue/Missions.yaml lists all missions. Derived classes differ in what has to be reached.
class DailyMissionBase : public Component {
    FIELDS(DailyMissionBase, Component, type, rewardType, possibleReward, firstKey, secondKey, divider, icon)

public:
    inline static Event<> OnValueChange;

    DailyMissionType type = DailyMissionType::DamageTanks;
    DailyMissionReward rewardType = DailyMissionReward::Coins;  ///< Random: coins or gems, equally likely.
    std::vector<int> possibleReward;
    // Keys of the mission's text before and behind the number.
    std::string firstKey;
    std::string secondKey;
    /// Progress and goal are divided by this before the player sees them. 0 means no division.
    float divider = 0;
    DrawingName icon;

    /// What the player gets, as the window shows it. Differs from GetRewardValue during a game event.
    int RealRewardValue = 0;

    // Values that Generate sets.
    int GetMissionNumber() const { return _missionNumber; }  ///< Index of the mission in the window.
    float GetNecessaryValue() const { return _necessaryValue; }
    int GetRewardValue() const { return _rewardValue; }
    DailyMissionReward GetDailyMissionReward() const { return _dailyMissionReward; }  ///< Never Random.

    float GetCurrentValue() const { return _currentValue; }
    bool IsMissionComplete() const { return _isMissionComplete; }

    /// Sets the player's progress. The mission is complete when it reaches the necessary value.
    virtual void SetValue(float newValue);

    const std::string& GetDescription();  ///< Like "Drive: 30 miles".

    virtual void Generate(int cell);  ///< Chooses the necessary value and the reward at random.

    /// Called instead of Generate if isNewMissionsAchievementsAllowed is set: higher values have higher
    /// rewards. Returns the reward's index in possibleReward. The last reward is never chosen.
    virtual int GenerateWithAppropriateReward(int cell);

    // The mission's type is the key: there is only one of each. LoadMission returns false if no valid mission
    // is stored.
    bool LoadMission(int cell);
    void SaveMission();

    void OnEnable() override;

protected:
    void SetNecessaryValue(float value) { _necessaryValue = value; }
    virtual std::string GetDescriptionNumber() const;
    virtual std::string StringForSave() const;
    virtual bool CustomLoad(const std::vector<std::string>&) { return true; }

private:
    std::string GetPrefsKey() const;
    void SetReward(int cell, int rewardIndex);
    void ReportCompletion() const;
    void GameManager_OnGameStateChanged(GameState previous, GameState state);

    int _missionNumber = 0;
    float _necessaryValue = 0;
    int _rewardValue = 0;
    DailyMissionReward _dailyMissionReward = DailyMissionReward::Random;
    float _currentValue = 0;
    bool _isMissionComplete = false;
    std::string _description;
};

}
