#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

/// The name and the health bar over a tank, which are shown only in tournaments. After a hit, the lost part
/// of the health bar stays visible for a while, and then shrinks.
class TankInfo : public WorldSpaceUiBase {
    FIELDS(TankInfo, WorldSpaceUiBase, nickNameLabel, healthBarRootObject, frontHealthBar, backHealthBar,
           decreaseBackHealthBarTime, enemyColor, playerColor, timerDuration, decreaseBackHealthBarDelta)

public:
    Ref<Text> nickNameLabel;
    Ref<SceneObject> healthBarRootObject;
    Ref<Sprite> frontHealthBar;
    Ref<Sprite> backHealthBar;
    Color enemyColor;
    Color playerColor;
    /// Seconds without a hit until the lost part of the health bar begins to shrink.
    float timerDuration = 1.5;
    float decreaseBackHealthBarTime = 1.2;  ///< Seconds in which the lost part of the bar shrinks to nothing.
    /// The lost part of the bar shrinks in small steps of about this share of the whole bar.
    float decreaseBackHealthBarDelta = 0.01f;

    float GetHealthRatio() const { return _healthRatio; }
    void SetHealthRatio(float ratio);
    const std::string& GetNickName() const { return nickNameLabel->GetText(); }
    void SetNickName(const std::string& name);
    void SetActiveHealthBar(bool isActive);
    void SetHealthBarColor(bool isPlayer);

    bool IsTimerActive() const { return _isTimerActive; }
    float GetCurrentTimerTime() const { return _currentTimerTime; }

    /// Lets the lost part of the bar begin to shrink at once.
    void BackHealthBarApplyDamage();

    void OnCreate() override;
    void OnFrame() override;

private:
    void SetTimerActive(bool isActive);
    Task<> RunOut(int steps, float drop);

    float _healthRatio = 1;
    bool _isTimerActive = false;
    float _currentTimerTime = 0;
};

}
