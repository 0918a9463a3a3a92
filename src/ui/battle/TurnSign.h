#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)

/// Shows whose turn it is: that tank leans out of its portrait. Two friends on one device also read it.
class TurnSign : public Component {
    FIELDS(TurnSign, Component, leftPortrait, rightPortrait, call, callLabel, callPortrait)

public:
    Ref<Sprite> leftPortrait;
    Ref<Sprite> rightPortrait;

    Ref<SceneObject> call;
    Ref<Text> callLabel;
    Ref<Sprite> callPortrait;

    void OnEnable() override;

private:
    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Call(bool isLeft) const;
};

}
