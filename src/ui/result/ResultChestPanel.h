#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/OpenButtonType.h"
#include "foundation/windows/animations/UIFadeAnimations.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(ResultScreenType)
class SimpleButton;
class TextWithScaledBackground;

/// The chest after a match. It sleeps until the player has won often enough; then it hops, and can be opened.
/// Without battles behind it, it is a present.
class ResultChestPanel : public Component {
    FIELDS(ResultChestPanel, Component, place, ordinaryResultPanel, chestProgressPanel, chestReachedPanel,
           chestNotReachedPanel, freeChestButton, freeChestButtonText, freeChestButtonIcon,
           freeChestButtonAnimation, progressOpenChestButton, battlesCountLabel, resultProgressbar,
           chestSkeletonGraphic, fxChestEffect, chestVfxAnimation, skipButton, skipButtonShowAnimation,
           maxBattlesCountToOpenChest, minMatchesForInterstitialShow, freeChestTweenScaleDuration,
           pauseBeforeSkipButton, freeChestJumpDelay)

public:
    static constexpr const char* CHEST_ANIMATION_APPEAR_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_JUMP_NAME = "idle_jump";

    static constexpr const char* CHEST_EVENT_OPEN_NAME = "Open";
    static constexpr const char* CHEST_EVENT_LEFT_SPARK_NAME = "Locker_left";
    static constexpr const char* CHEST_EVENT_RIGHT_SPARK_NAME = "Locker_right";

    /// What follows when the player has opened the chest, or does not want to. By then the panel may be gone.
    std::function<void()> leave;

    Ref<SceneObject> place;  ///< Where the chest stands. Somebody else is there before it comes.

    // One of these is shown.
    Ref<SceneObject> ordinaryResultPanel;
    Ref<SceneObject> chestProgressPanel;

    // A present.
    Ref<SimpleButton> freeChestButton;
    Ref<Text> freeChestButtonText;
    Ref<SceneObject> freeChestButtonIcon;  ///< Shown when it costs a video.
    Ref<AnimationBase> freeChestButtonAnimation;

    // Earned by battles.
    Ref<SceneObject> chestReachedPanel;
    Ref<SceneObject> chestNotReachedPanel;
    Ref<SimpleButton> progressOpenChestButton;
    Ref<TextWithScaledBackground> battlesCountLabel;
    Ref<Sprite> resultProgressbar;

    Ref<SkeletonAnimation> chestSkeletonGraphic;
    Ref<SceneObject> fxChestEffect;        ///< Its light.
    Ref<AnimationBase> chestVfxAnimation;  ///< Whenever it hops.

    Ref<SimpleButton> skipButton;
    Ref<UIFadeAnimations> skipButtonShowAnimation;

    int maxBattlesCountToOpenChest = 3;
    int minMatchesForInterstitialShow = 5;    ///< Before that nobody can skip: it asks for an advertisement.
    float freeChestTweenScaleDuration = 0.5;  ///< Seconds, like the following.
    float pauseBeforeSkipButton = 3;
    float freeChestJumpDelay = 10;

    /// A present, or the chest that is earned by battles.
    void Show(ResultScreenType result, bool isPresent);

    /// Lets it fall into place. From now on it hops again and again.
    void Reveal();
    void Hide();

    bool IsProgressChestReached() const;

    void OpenFreeChest() { OpenChest(); }
    void OpenProgressChest() { OpenChest(); }

    /// The player goes on, without opening it.
    void SkipButton_OnClick();

    void OnCreate() override;

    /// By the second chest a player knows what there is to be told of.
    static void AskForNotificationsLater();

private:
    void InitializeOrdinaryResult(ResultScreenType result);
    void InitializeResultWithProgress();
    void ChestAnimation_State_Event(const std::string& event);
    Task<> Hop();
    Task<> ShowSkipButton();
    void OpenButton_OnClick();
    void ProgressOpenChestButton_OnClick();
    void OpenChest();

    OpenButtonType _currentOpenButtonType = OpenButtonType::FreeChest;
};

}
