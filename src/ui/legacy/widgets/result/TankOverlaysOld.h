#pragma once

#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/TargetInfo.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

// Signs above tanks. Only their looks and animations differ from those of the newer battle screen.

class TankInfoOld : public TankInfo {
    FIELDS(TankInfoOld, TankInfo)
};

class TargetInfoOld : public TargetInfo {
    FIELDS(TargetInfoOld, TargetInfo)
};

class TankPointerOld : public WorldSpaceUiBase {
    FIELDS(TankPointerOld, WorldSpaceUiBase, arrowsTweens)

public:
    std::vector<Ref<Tweener>> arrowsTweens;
    Ref<GameFlow::Tank> Tank;

    void OnEnable() override;
    void OnAfterFrame() override;
};

/// A sign with three dots: the player or bot prepares a shot.
class WaitAnimationOld : public TankPointerOld {
    FIELDS(WaitAnimationOld, TankPointerOld)

public:
    void ShowWithDelay(float delay);  ///< The delay is in seconds.

    void OnEnable() override {}
};

/// Shows two medals side by side: the ranks of the two tanks in a match.
class TankIcon : public Component {
    FIELDS(TankIcon, Component, leftIconSprite, rightIconSprite)

public:
    Ref<Sprite> leftIconSprite;
    Ref<Sprite> rightIconSprite;

    void SetNewSpriteByGrade(int leftGrade, int rightGrade);
};

}
