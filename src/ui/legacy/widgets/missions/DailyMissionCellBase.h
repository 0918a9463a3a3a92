#pragma once

#include "legacy/toolkit/GUIControl.h"
#include "ui/legacy/widgets/gifts/GiftImages.h"

namespace GameFlow {

class DailyMissionBase;
class SimpleButton;
class SpriteProgressBar;

/// What all cells with a daily mission share: what to do, how far the player is, and what it pays.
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
    Ref<SceneObject> descriptionObject;  ///< Leaves with the reward.

    DailyMissionBase* GetDailyMissionBase() const;
    int GetCurrentNumber() const { return _currentNumber; }

    void SetCell(DailyMissionBase& mission, int number);

    /// Brings everything up to date.
    virtual void SetCell();

    void OnCreate() override;

protected:
    virtual std::string GetProgressRatio(float current, float necessary, float divider) const = 0;
    virtual void ClaimButton_OnClick() = 0;

    /// Whether the mission is complete and the player has taken the reward.
    bool IsOver() const;

    /// Adds them, and lets them fly.
    void PayReward();

private:
    bool PaysGems() const;  ///< Or coins.
    void ShowReward();
    void ShowProgress();

    Ref<DailyMissionBase> _dailyMissionBase;
    int _currentNumber = 0;
};

}
