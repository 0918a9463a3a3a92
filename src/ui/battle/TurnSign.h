#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class TouchArea;

/// Shows whose turn it is: that tank leans out of its portrait. Two friends on one device are asked to hand
/// it over, and the clock waits until the other one touches the screen.
class TurnSign : public Component {
    FIELDS(TurnSign, Component, leftPortrait, rightPortrait, curtain, callLabel, callPortrait)

public:
    Ref<Sprite> leftPortrait;
    Ref<Sprite> rightPortrait;

    Ref<TouchArea> curtain;  ///< Over all controls.
    Ref<Text> callLabel;
    Ref<Sprite> callPortrait;

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Call(bool isLeft) const;
    void Curtain_OnDown();
};

}
