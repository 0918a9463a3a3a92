/*
 * Opens a chest by animating a clone of this object while the original's skeleton is hidden.
 * PlayChestAnimation makes the clone, PlayCopy moves it under the GUI's chest transform and queues
 * its animations, and HearCopy reacts to the notices it raises. The animation's open event starts
 * Open, which calls the roulette and later removes the clone. These methods share _copy: while it
 * is set, an opening is running and no other can start.
 */
#include "ui/legacy/widgets/ChestAnimation.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenScale.h"
#include "gameflow/GUIManager.h"
#include "progress/ChestsType.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"

namespace GameFlow {

COMPONENT(ChestAnimation)

namespace {

// Returns null for a type without a sound, and the opening is then silent.
const char* GetSound(ChestsType type) {
    switch (type) {
        case ChestsType::Simple:
            return "GOLD_CHEST";
        case ChestsType::Gold:
            return "EPIC_CHEST";
        case ChestsType::Crystal:
            return "LEGENDARY_CHEST";
        case ChestsType::Silver:
            return "BLUE_CHEST";
        default:
            return nullptr;
    }
}

}

void ChestAnimation::SetChestType(ChestsType type) {
    ChestType = type;
    // This also replaces the Ad type that an earlier PlayChestAnimation(true) has left behind.
    rouletteType = RouletteManager::GetRouletteTypeFromChestType(type);
}

void ChestAnimation::PlayChestAppearAnimation() {
    freeChestAnimation->GetSkeleton().Play(CHEST_ANIMATION_JUMP_NAME);
}

void ChestAnimation::PlayChestIdleAnimation() {
    freeChestAnimation->GetSkeleton().Play(CHEST_ANIMATION_JUMP_NAME, {.loop = true});
}

void ChestAnimation::PlayChestAnimation(bool isAdWatched) {
    if (!freeChestAnimation || _copy)
        return;
    if (isAdWatched)
        rouletteType = RouletteChestType::Ad;
    // The clone is made before the original's skeleton is switched off, so that it is taken from a
    // visible chest.
    PlayCopy(Instantiate(*this, *GetOwner().GetParent()));
    freeChestAnimation->GetOwner().SetActive(false);
    if (const char* sound = GetSound(ChestType))
        SoundManager::Instance().PlayAudioWithKey(sound);
    OnChestOpening(true);
}

void ChestAnimation::PlayCopy(ChestAnimation& copy) {
    _copy = copy;
    copy.GetOwner().SetParentInPlace(*GUIManager::Instance().chestTransform);
    // The original listens to its copy, so the delays and the roulette type used in the opening
    // are the original's. The lists and places of effects come from the copy.
    copy.freeChestAnimation->OnNotice.Add(this, &ChestAnimation::HearCopy);
    Skeleton& chest = copy.freeChestAnimation->GetSkeleton();
    chest.Play(CHEST_ANIMATION_APPEAR_NAME);
    chest.Queue(CHEST_ANIMATION_OPEN_NAME);
    // Both tweens take the same time, so the copy reaches its new parent's origin and full scale
    // together.
    TweenPosition::SetPosition(copy.GetOwner(), {}, chestAnimationMovingDelay);
    TweenScale::SetScale(copy.GetOwner(), {1, 1}, chestAnimationMovingDelay);
}

void ChestAnimation::HearCopy(const Notice& notice) {
    if (notice.kind == Notice::Event) {
        PlayEffectForEventName(notice.event);
        if (notice.event == CHEST_EVENT_OPEN)
            Open();
    } else if (notice.kind == Notice::Completed && notice.animation == CHEST_ANIMATION_JUMP_NAME) {
        JumpAgain();
    } else if (notice.kind == Notice::Completed && notice.animation == CHEST_ANIMATION_APPEAR_NAME &&
               _copy->effectTransform) {
        EffectManager::Instance().PlayEffectWith(EffectType::ChestCrystalShineIdle, *_copy->effectTransform,
                                                 idleEffectPositionOffset, timeToDestroyIdleEffect);
    }
}

void ChestAnimation::PlayEffectForEventName(const std::string& event) {
    if (EffectForEvent::Play(_copy->effectsForEvent, event, 10))
        VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
}

// Repeats the jump after a pause. By then the copy may be gone or play something else, so track 0
// is checked again; otherwise a late jump would interrupt the opening.
Task<> ChestAnimation::JumpAgain() {
    co_await Seconds(freeChestJumpDelay);
    if (!_copy)
        co_return;
    Skeleton& chest = _copy->freeChestAnimation->GetSkeleton();
    const Animation* animation = chest.GetTrack(0).GetAnimation();
    if (animation && animation->name == CHEST_ANIMATION_JUMP_NAME)
        chest.Play(CHEST_ANIMATION_JUMP_NAME);
}

Task<> ChestAnimation::Open() {
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    if (openEffect != EffectType::None)
        EffectManager::Instance().PlayEffectWith(openEffect, *GUIManager::Instance().chestTransform, {}, 2);
    co_await Seconds(0.46);
    // The object can be destroyed during the wait. OnDestroy has then ended the opening already.
    if (IsDestroyed())
        co_return;
    // The roulette may finish after this widget is gone, so the callback tests its Ref, and tests
    // it again after the extra 0.1 seconds.
    RouletteManager::Instance().OpenChest(rouletteType, true, [self = Ref(*this)] {
        if (!self)
            return;
        self->freeChestAnimation->GetOwner().SetActive(true);
        self->After(0.1, [self] {
            if (self)
                OnChestEnd(self->ChestType);
        });
    });
    // The remaining 1.04 seconds make the copy vanish 1.5 seconds after the open event, however
    // long the roulette takes.
    co_await Seconds(1.5 - 0.46);
    if (_copy)
        EndOpening();
}

// Needs a copy, so callers test _copy first. It is cleared before the events are raised, so that
// listeners find no opening in progress and a second call can't raise them again.
void ChestAnimation::EndOpening() {
    _copy->GetOwner().Destroy();
    _copy = nullptr;
    OnOpenChest(false);
    OnChestOpening(false);
}

// If the window closes while the chest is opening, ends the opening.
void ChestAnimation::OnDestroy() {
    if (_copy)
        EndOpening();
}

}
