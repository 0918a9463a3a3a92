#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class DailyMissionBase;
class SimpleButton;

/// One of today's missions, in the window: how far the player is, what it pays, and the button to take that.
/// Afterwards it tells when the next mission comes.
class DailyMissionCell : public Component {
    FIELDS(DailyMissionCell, Component, icon, descriptionLabel, rewardLabel, rewardSprite,
           missionProgressObject, missionProgressBar, missionProgressBarLabel, claimButton, claimObject,
           descriptionObject, nextMissionObject, timerLabel, coinsVfx, gemsVfx)

public:
    Ref<Sprite> icon;
    Ref<Text> descriptionLabel;
    Ref<Text> rewardLabel;
    Ref<Sprite> rewardSprite;
    Ref<SceneObject> missionProgressObject;
    Ref<Sprite> missionProgressBar;
    Ref<Text> missionProgressBarLabel;
    Ref<SimpleButton> claimButton;
    Ref<SceneObject> claimObject;        ///< What else tells that the mission is done.
    Ref<SceneObject> descriptionObject;  ///< All that belongs to the mission,
    Ref<SceneObject> nextMissionObject;  ///< and what takes its place when it is paid.
    Ref<Text> timerLabel;
    Ref<ParticleEffect> coinsVfx;
    Ref<ParticleEffect> gemsVfx;

    int CurrentNumber = 0;

    void SetCell();
    void SetCell(DailyMissionBase& mission, int number);

    /// "1/3": what the player has and what is wanted, divided as the mission says.
    static std::string ProgressRatio(float current, float necessary, float divider);

    void OnCreate() override;
    void OnFrame() override;

private:
    void ShowReward(DailyMissionBase& mission);
    void ShowProgress(const DailyMissionBase& mission);
    void ClaimButton_OnClick();
    void Pay(int reward);
    void TurnOver();

    Ref<DailyMissionBase> _mission;
    bool _paysGems = false;  // Or coins.
    DateTime _lastGenerate;
};

}
