#pragma once

#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/TargetInfo.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

// These classes show signs above tanks in the older battle screen. Only their looks and animations differ
// from those of the newer screen.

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

/// A sign with dots above a tank while its player or bot prepares a shot.
class WaitAnimationOld : public TankPointerOld {
    FIELDS(WaitAnimationOld, TankPointerOld)

public:
    void ShowWithDelay(float delay);  ///< Shows the sign above the tank after a delay in seconds.

    void OnEnable() override {}
};

/// The medals of both teams, beside the name of the match.
class TankIcon : public Component {
    FIELDS(TankIcon, Component, leftIconSprite, rightIconSprite)

public:
    Ref<Sprite> leftIconSprite;
    Ref<Sprite> rightIconSprite;

    void SetNewSpriteByGrade(int leftGrade, int rightGrade);
};

}
