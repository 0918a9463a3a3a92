#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// One side of the battle, at the upper edge of the screen: its tank, its name and its health.
class SideHealth : public Component {
    FIELDS(SideHealth, Component, isRight, portrait, nameLabel, valueLabel, frontBar, backBar,
           whiteHealthBarDecreasePause, whiteHealthBarDecreaseSpeed, shakAmpl)

public:
    bool isRight = false;
    Ref<Sprite> portrait;
    Ref<Text> nameLabel;
    Ref<Text> valueLabel;
    Ref<Sprite> frontBar;
    Ref<Sprite> backBar;  ///< What was lost, until it slides away.
    float whiteHealthBarDecreasePause = 0.4f;
    float whiteHealthBarDecreaseSpeed = 1.5f;  ///< Whole bars a second.
    float shakAmpl = 10;

    void Show(const Tank& tank, const std::string& name);

    void OnEnable() override;
    void OnFrame() override;
    void OnDisable() override;

private:
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float ratio);

    float _pause = 0;
};

}
