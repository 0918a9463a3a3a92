#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/OpenButtonType.h"
#include "foundation/windows/animations/UIFadeAnimations.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(ResultScreenType)
class SimpleButton;
class TextWithScaledBackground;

/// The panel with the chest after a match. The player can open the chest after a certain number of victories,
/// and the panel shows how many there are. A chest that is a present can be opened at once.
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

    /// Called when the player has opened or skipped the chest. The panel may be destroyed by then.
    std::function<void()> leave;

    /// The chest and its buttons. Hidden at first, since the opponent's quote is in the same place.
    Ref<SceneObject> place;

    // One of the two is visible: the first one for a present, the second one for a chest earned by victories.
    Ref<SceneObject> ordinaryResultPanel;
    Ref<SceneObject> chestProgressPanel;

    // Parts of ordinaryResultPanel.
    Ref<SimpleButton> freeChestButton;
    Ref<Text> freeChestButtonText;
    Ref<SceneObject> freeChestButtonIcon;  ///< Visible if the chest costs a video.
    Ref<AnimationBase> freeChestButtonAnimation;

    // Parts of chestProgressPanel.
    Ref<SceneObject> chestReachedPanel;
    Ref<SceneObject> chestNotReachedPanel;
    Ref<SimpleButton> progressOpenChestButton;
    Ref<TextWithScaledBackground> battlesCountLabel;
    Ref<Sprite> resultProgressbar;

    Ref<SkeletonAnimation> chestSkeletonGraphic;
    Ref<SceneObject> fxChestEffect;        ///< The light around the chest.
    Ref<AnimationBase> chestVfxAnimation;  ///< Plays whenever the chest hops.

    Ref<SimpleButton> skipButton;
    Ref<UIFadeAnimations> skipButtonShowAnimation;

    int maxBattlesCountToOpenChest = 3;  ///< Number of victories that open the chest.
    /// From the player's match with this number on, a present can be skipped, and skipping any chest shows an
    /// advertisement.
    int minMatchesForInterstitialShow = 5;
    // The skip button appears after the sum of these two times, in seconds. The first one is for the growth
    // of a present's button, but only the template of that button sets how long it really grows.
    float freeChestTweenScaleDuration = 0.5;
    float pauseBeforeSkipButton = 3;
    float freeChestJumpDelay = 10;  ///< Seconds between two hops of the chest.

    /// Prepares the panel. The chest itself appears with Reveal.
    void Show(ResultScreenType result, bool isPresent);

    /// Shows the chest, which hops again and again from now on.
    void Reveal();
    void Hide();

    bool IsProgressChestReached() const;

    void OpenFreeChest() { OpenChest(); }
    void OpenProgressChest() { OpenChest(); }

    /// Leaves the result without opening the chest. An earned chest is there again after the next match.
    void SkipButton_OnClick();

    void OnCreate() override;

    /// Remembers to ask later whether the game may send notifications, if this is the player's second chest.
    static void AskForNotificationsLater();

private:
    void InitializeOrdinaryResult(ResultScreenType result);
    void InitializeResultWithProgress();
    void ChestAnimation_State_Event(const std::string& event);
    Task<> Hop();
    Task<> ShowSkipButton();
    bool MayShowAdvertisement() const;
    void OpenButton_OnClick();
    void ProgressOpenChestButton_OnClick();
    void OpenChest();

    OpenButtonType _currentOpenButtonType = OpenButtonType::FreeChest;
};

}
