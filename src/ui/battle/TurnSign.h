#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
class AdvancedButton;

/// Shows whose turn it is: that tank leans out of its portrait. Two friends on one device are asked to hand
/// it over, and the clock waits until the other one touches the screen. That touch aims or drives already.
class TurnSign : public Component {
    FIELDS(TurnSign, Component, leftPortrait, rightPortrait, call, callSign, callLabel, callPortrait,
           touchAreas)

public:
    Ref<Sprite> leftPortrait;
    Ref<Sprite> rightPortrait;

    Ref<SceneObject> call;
    Ref<SceneObject> callSign;  ///< Comes when both have seen what the last shot has done.
    Ref<Text> callLabel;
    Ref<Sprite> callPortrait;
    std::vector<Ref<AdvancedButton>> touchAreas;  ///< A finger on any of them takes the turn.

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Call(bool isLeft);
    void TouchArea_OnDown();
};

}
