#pragma once

#include "ui/battle/WorldSpaceUiBase.h"

namespace GameFlow {

class Tank;

/// The name and the health over a tank. What it has lost stays visible for a while.
class TankInfo : public WorldSpaceUiBase {
    FIELDS(TankInfo, WorldSpaceUiBase, nickNameLabel, frontHealthBar, backHealthBar, playerBar, enemyBar,
           pointer, timerDuration, decreaseBackHealthBarTime)

public:
    Ref<Text> nickNameLabel;
    Ref<Sprite> frontHealthBar;
    Ref<Sprite> backHealthBar;
    std::string playerBar;  ///< Drawings of the front.
    std::string enemyBar;
    Ref<SceneObject> pointer;                ///< An arrow that hops over the tank whose turn it is.
    float timerDuration = 0.6f;              ///< Seconds before the lost health begins to go,
    float decreaseBackHealthBarTime = 0.5f;  ///< and until it is gone.

    void Show(Tank& tank);

    /// What the player calls a tank.
    static std::string GetName(const Tank& tank);

    void OnEnable() override;
    void OnStart() override;
    void OnFrame() override;
    void OnDisable() override;

private:
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);

    Ref<Tank> _tank;
    float _wait = 0;
};

}
