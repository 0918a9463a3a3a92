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

    // Two panels, one of which is visible: ordinaryResultPanel if the chest is a present, and otherwise
    // chestProgressPanel.
    Ref<SceneObject> ordinaryResultPanel;
    Ref<SceneObject> chestProgressPanel;

    // Parts of ordinaryResultPanel, for a chest that is a present
    Ref<SimpleButton> freeChestButton;
    Ref<Text> freeChestButtonText;
    /// An icon that says that the player has to watch a video for the chest.
    Ref<SceneObject> freeChestButtonIcon;
    Ref<AnimationBase> freeChestButtonAnimation;

    // Parts of chestProgressPanel, for a chest that is earned by victories
    Ref<SceneObject> chestReachedPanel;
    Ref<SceneObject> chestNotReachedPanel;
    Ref<SimpleButton> progressOpenChestButton;
    Ref<TextWithScaledBackground> battlesCountLabel;
    Ref<Sprite> resultProgressbar;

    Ref<SkeletonAnimation> chestSkeletonGraphic;
    Ref<SceneObject> fxChestEffect;        ///< The light around the chest.
    Ref<AnimationBase> chestVfxAnimation;  ///< An animation that plays whenever the chest hops.

    Ref<SimpleButton> skipButton;
    Ref<UIFadeAnimations> skipButtonShowAnimation;

    int maxBattlesCountToOpenChest = 3;
    /// Number of battles from which on skipping the chest shows an advertisement.
    int minMatchesForInterstitialShow = 5;
    /// Seconds that the button of a present needs to grow. They delay the skip button; the template of the
    /// button sets how long it really grows.
    float freeChestTweenScaleDuration = 0.5;
    /// Seconds from the appearance of the chest's button until the skip button appears.
    float pauseBeforeSkipButton = 3;
    float freeChestJumpDelay = 10;  ///< Seconds between two hops of the chest.

    /// Prepares the panel, for a present or for the chest that is earned by victories. The chest itself
    /// appears with Reveal.
    void Show(ResultScreenType result, bool isPresent);

    /// Shows the chest, which hops again and again from now on.
    void Reveal();
    void Hide();

    bool IsProgressChestReached() const;

    void OpenFreeChest() { OpenChest(); }
    void OpenProgressChest() { OpenChest(); }

    /// Leaves the result of the match without opening the chest. If the chest is earned by victories, it is
    /// there again after the next match.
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
