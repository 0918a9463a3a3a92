#pragma once

#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/TargetInfo.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

// What the older battle screen shows over tanks. It differs from that of today only in how it looks and
// moves.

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

/// This tank thinks about its shot.
class WaitAnimationOld : public TankPointerOld {
    FIELDS(WaitAnimationOld, TankPointerOld)

public:
    void ShowWithDelay(float delay);  ///< Seconds.

    void OnEnable() override {}
};

/// The medals of both sides, beside the name of the match.
class TankIcon : public Component {
    FIELDS(TankIcon, Component, leftIconSprite, rightIconSprite)

public:
    Ref<Sprite> leftIconSprite;
    Ref<Sprite> rightIconSprite;

    void SetNewSpriteByGrade(int leftGrade, int rightGrade);
};

}
