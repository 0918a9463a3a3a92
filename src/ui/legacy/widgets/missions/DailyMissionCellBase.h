#pragma once

#include "legacy/toolkit/GUIControl.h"
#include "ui/legacy/widgets/gifts/GiftImages.h"

namespace GameFlow {

class DailyMissionBase;
class SimpleButton;
class SpriteProgressBar;

/// Base of all cells with a daily mission. Shows the task, the player's progress and the reward.
class DailyMissionCellBase : public GUIControl {
    FIELDS(DailyMissionCellBase, GUIControl, descriptionLabel, rewardLabel, missionProgressBarLabel,
           rewardSprite, missionProgressBar, claimButton, descriptionObject)

public:
    static constexpr const char* COIN_SPRITE_NAME = GiftImages::COINS_STROIKE;
    static constexpr const char* GEM_SPRITE_NAME = GiftImages::GEMS_ICON;

    Ref<Text> descriptionLabel;
    Ref<Text> rewardLabel;
    Ref<Text> missionProgressBarLabel;
    Ref<Sprite> rewardSprite;
    Ref<SpriteProgressBar> missionProgressBar;
    Ref<SimpleButton> claimButton;
    /// Contains the text, the progress bar and the reward. Hidden after the reward was claimed.
    Ref<SceneObject> descriptionObject;

    DailyMissionBase* GetDailyMissionBase() const;
    int GetCurrentNumber() const { return _currentNumber; }

    void SetCell(DailyMissionBase& mission, int number);

    /// Updates everything that the cell shows.
    virtual void SetCell();

    void OnCreate() override;

protected:
    virtual std::string GetProgressRatio(float current, float necessary, float divider) const = 0;
    virtual void ClaimButton_OnClick() = 0;

    /// Whether the mission is complete and its reward was claimed.
    bool IsOver() const;

    /// Gives the player the coins or gems of the mission, and lets them fly.
    void PayReward();

private:
    bool PaysGems() const;  ///< Whether the mission pays gems. Otherwise it pays coins.
    void ShowReward();
    void ShowProgress();

    Ref<DailyMissionBase> _dailyMissionBase;
    int _currentNumber = 0;
};

}
