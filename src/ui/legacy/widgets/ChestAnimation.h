#pragma once

#include "engine/animation/Track.h"
#include "engine/core/Enum.h"
#include "progress/RouletteChestType.h"
#include "ui/legacy/widgets/EffectForEvent.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(ChestsType)
DECLARE_ENUM(EffectType)

/// A chest that jumps in a list or on a map. When the player opens it, a copy flies to the middle of the
/// screen and opens there, and then the roulette begins. The player must own the chest already.
class ChestAnimation : public Component {
    FIELDS(ChestAnimation, Component, freeChestAnimation, chestAnimationMovingDelay, openEffect,
           freeChestJumpDelay, rouletteType, effectsForEvent, effectTransform, idleEffectPositionOffset,
           timeToDestroyIdleEffect, ChestType)

public:
    static constexpr const char* CHEST_ANIMATION_APPEAR_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_OPEN_NAME = "opening";
    static constexpr const char* CHEST_ANIMATION_JUMP_NAME = "idle_jump";
    static constexpr const char* CHEST_EVENT_OPEN = "Open";

    /// Raised with false when the copy has vanished. Nothing listens to it.
    inline static Event<bool> OnOpenChest;
    /// Raised with true when a chest begins to open, and with false when the copy has vanished.
    inline static Event<bool> OnChestOpening;
    /// Raised when the player has taken all rewards.
    inline static Event<ChestsType> OnChestEnd;

    Ref<SkeletonAnimation> freeChestAnimation;
    float chestAnimationMovingDelay = 0.35f;  ///< Seconds for which the copy flies.
    EffectType openEffect{};
    float freeChestJumpDelay = 10;
    RouletteChestType rouletteType = RouletteChestType::Free;
    std::vector<EffectForEvent> effectsForEvent;
    Ref<SceneObject> effectTransform;  ///< The place for an effect after the chest has landed.
    Vec3 idleEffectPositionOffset;
    float timeToDestroyIdleEffect = 6;
    ChestsType ChestType{};

    void SetChestType(ChestsType type);

    void PlayChestAppearAnimation();
    void PlayChestIdleAnimation();
    void PlayChestAnimation(bool isAdWatched = false);

    void OnDestroy() override;

private:
    void PlayCopy(ChestAnimation& copy);
    void HearCopy(const Notice& notice);
    void PlayEffectForEventName(const std::string& event);
    Task<> Open();
    void EndOpening();
    Task<> JumpAgain();

    Ref<ChestAnimation> _copy;
};

}
