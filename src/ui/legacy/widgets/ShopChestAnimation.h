#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The chest for a video in the older shop. It jumps now and then. To open it where it stands, play its
/// animation "opening". The player must own the chest already.
class ShopChestAnimation : public Component {
    FIELDS(ShopChestAnimation, Component, chestAnimation, freeChestJumpDelay)

public:
    inline static Event<bool> OnOpenChest;

    Ref<SkeletonAnimation> chestAnimation;
    float freeChestJumpDelay = 10;  ///< Seconds between two jumps of the chest.

    void OnEnable() override;

private:
    void ChestAnimation_OnNotice(const Notice& notice);
    void JumpAgain();
    void Open();
};

}
