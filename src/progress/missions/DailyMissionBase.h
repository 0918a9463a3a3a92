#pragma once

#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"
#include "progress/missions/DailyMissionType.h"

#include <string>
#include <vector>

namespace GameFlow {

DECLARE_ENUM(GameState)

/// Something to do today, and what it pays. AchivementsManager draws the missions of each day and tells them
/// how far the player is; templates/catalogue/Missions.yaml lists them all.
///
/// The classes derived from it differ in how many they want, and of what.
class DailyMissionBase : public Component {
    FIELDS(DailyMissionBase, Component, type, rewardType, possibleReward, firstKey, secondKey, divider, icon)

public:
    inline static Event<> OnValueChange;

    DailyMissionType type = DailyMissionType::DamageTanks;
    DailyMissionReward rewardType = DailyMissionReward::Coins;  ///< Random tosses a coin.
    std::vector<int> possibleReward;
    std::string firstKey;   ///< The text before the number,
    std::string secondKey;  ///< and the one behind it.
    float divider = 0;      ///< Players read numbers divided by this, unless it is 0.
    DrawingName icon;

    /// What the window shows and pays: timed events have rewards of their own.
    int RealRewardValue = 0;

    // What was drawn.
    int GetMissionNumber() const { return _missionNumber; }  ///< The cell of the window.
    float GetNecessaryValue() const { return _necessaryValue; }
    int GetRewardValue() const { return _rewardValue; }
    DailyMissionReward GetDailyMissionReward() const { return _dailyMissionReward; }  ///< Never Random.

    float GetCurrentValue() const { return _currentValue; }
    bool IsMissionComplete() const { return _isMissionComplete; }

    /// The player has got that far. More than necessary counts too.
    virtual void SetValue(float newValue);

    /// "Drive: 30 miles"
    const std::string& GetDescription();

    /// Draws for a cell what it wants and what it pays.
    virtual void Generate(int cell);

    /// The same, but who has more to do also gets more, and the highest reward stays out. Returns which
    /// reward it is.
    virtual int GenerateWithAppropriateReward(int cell);

    // There is one mission of each type at a time, so what it has reached is stored by type. Loading fails if
    // nothing useful is there.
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
