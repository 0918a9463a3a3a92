#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

/// The name and the health bar over a tank. Health that the tank has lost stays visible for a while, and then
/// runs out.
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
    float timerDuration = 1.5;  ///< Seconds without a hit until the lost health begins to run out.
    float decreaseBackHealthBarTime = 1.2;  ///< Seconds in which the lost health runs out.
    /// The lost health runs out in small steps of about this share of the bar.
    float decreaseBackHealthBarDelta = 0.01f;

    float GetHealthRatio() const { return _healthRatio; }
    void SetHealthRatio(float ratio);
    const std::string& GetNickName() const { return nickNameLabel->GetText(); }
    void SetNickName(const std::string& name);
    void SetActiveHealthBar(bool isActive);
    void SetHealthBarColor(bool isPlayer);

    bool IsTimerActive() const { return _isTimerActive; }
    float GetCurrentTimerTime() const { return _currentTimerTime; }

    /// Lets the lost health run out at once.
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
