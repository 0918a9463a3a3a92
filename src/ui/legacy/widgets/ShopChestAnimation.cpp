/*
 * Drives the shop's chest by the notices of its skeleton. A finished jump schedules the next one,
 * and the open event starts the roulette and hides the chest. Unlike ChestAnimation, it makes no
 * copy and opens the chest in place.
 */
#include "ui/legacy/widgets/ShopChestAnimation.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "gameflow/GUIManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"

namespace GameFlow {

COMPONENT(ShopChestAnimation)

void ShopChestAnimation::OnEnable() {
    Listen(chestAnimation->OnNotice, &ShopChestAnimation::ChestAnimation_OnNotice);
}

void ShopChestAnimation::ChestAnimation_OnNotice(const Notice& notice) {
    if (notice.kind == Notice::Event && notice.event == ChestAnimation::CHEST_EVENT_OPEN)
        Open();
    else if (notice.kind == Notice::Completed &&
             notice.animation == ChestAnimation::CHEST_ANIMATION_JUMP_NAME)
        After(
            freeChestJumpDelay, [this] { JumpAgain(); });
}

void ShopChestAnimation::JumpAgain() {
    // The chest can disappear during the delay, or begin another animation. The jump is repeated
    // only if track 0 still holds it, so an opening isn't cut short.
    if (IsDestroyed() || !chestAnimation)
        return;
    const Animation* animation = chestAnimation->GetSkeleton().GetTrack(0).GetAnimation();
    if (animation && animation->name == ChestAnimation::CHEST_ANIMATION_JUMP_NAME)
        chestAnimation->GetSkeleton().Play(ChestAnimation::CHEST_ANIMATION_JUMP_NAME);
}

void ShopChestAnimation::Open() {
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    EffectManager::Instance().PlayEffectWith(EffectType::ChestOpenSilver,
                                             *GUIManager::Instance().chestTransform, {}, 2);
    // Both timers start now, so the roulette opens 0.46 seconds after the event and OnOpenChest
    // follows 1.04 seconds later.
    After(
        0.46,
        [this] {
            if (IsDestroyed())
                return;
            RouletteManager::Instance().OpenChest(RouletteChestType::Ad, true);
            chestAnimation->GetOwner().SetActive(false);
        });
    // This needs no check for a destroyed object, because the event is static and the callback
    // uses no member.
    After(1.5, [] { OnOpenChest(false); });
}

}
