#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class DailyMissionBase;
class SimpleButton;

/// A cell of DailyMissionsPopup for one of today's missions: the player's progress, the reward, and the
/// button that takes the reward. After that the cell shows the time until the next mission.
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
    Ref<SceneObject> claimObject;        ///< A note that the mission is completed, with claimButton.
    Ref<SceneObject> descriptionObject;  ///< The side with the mission and its progress.
    Ref<SceneObject> nextMissionObject;  ///< The other side, with the time until the next mission.
    Ref<Text> timerLabel;
    Ref<ParticleEffect> coinsVfx;
    Ref<ParticleEffect> gemsVfx;

    int CurrentNumber = 0;

    void SetCell();
    void SetCell(DailyMissionBase& mission, int number);

    /// Returns a text such as "1/3". Both values are divided by the divider first, unless it is 0.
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
    bool _paysGems = false;  // If true, the reward is gems, otherwise coins.
    DateTime _lastGenerate;
};

}
