#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "progress/missions/DailyMissionType.h"

#include <string>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(GameState)

/// A daily mission: something to do today, and its reward. AchivementsManager chooses the missions of each
/// day and sets the player's progress. templates/catalogue/Missions.yaml lists all missions.
///
/// Derived classes differ in what the player has to reach.
class DailyMissionBase : public Component {
    FIELDS(DailyMissionBase, Component, type, rewardType, possibleReward, firstKey, secondKey, divider, icon)

public:
    inline static Event<> OnValueChange;

    DailyMissionType type = DailyMissionType::DamageTanks;
    /// Kind of the reward. If Random, coins and gems are equally likely.
    DailyMissionReward rewardType = DailyMissionReward::Coins;
    std::vector<int> possibleReward;
    std::string firstKey;   ///< Key of the mission's text before the number.
    std::string secondKey;  ///< Key of the mission's text behind the number.
    /// The player's progress and the goal are divided by this before the player sees them. 0 means no
    /// division.
    float divider = 0;
    DrawingName icon;

    /// The amount of the reward that the window shows and the player gets. During an event it differs from
    /// GetRewardValue.
    int RealRewardValue = 0;

    // Values that Generate sets.
    int GetMissionNumber() const { return _missionNumber; }  ///< Index of the mission in the window.
    float GetNecessaryValue() const { return _necessaryValue; }
    int GetRewardValue() const { return _rewardValue; }
    /// Kind of the chosen reward: coins or gems, never Random.
    DailyMissionReward GetDailyMissionReward() const { return _dailyMissionReward; }

    float GetCurrentValue() const { return _currentValue; }
    bool IsMissionComplete() const { return _isMissionComplete; }

    /// Sets the player's progress. The mission is complete when it reaches the necessary value.
    virtual void SetValue(float newValue);

    /// Returns a text like "Drive: 30 miles".
    const std::string& GetDescription();

    /// Chooses the necessary value and the reward at random.
    virtual void Generate(int cell);

    /// Like Generate, but a higher necessary value also has a higher reward, and the highest reward is never
    /// chosen. Returns the index of the reward.
    virtual int GenerateWithAppropriateReward(int cell);

    // Store the mission and the player's progress under the mission's type: there is only one mission of each
    // type at a time. LoadMission returns false if no valid mission is stored.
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
