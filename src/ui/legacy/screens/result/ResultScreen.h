#pragma once

#include "foundation/kinds/OpenButtonType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class AdvancedButton;
class ChestAnimation;
class SimpleButton;
class SpriteProgressBar;

/// The end of a match: shows the result, then the reward, then a chest. After the first match the chest is a
/// present; later, the player needs maxBattlesCountToOpenChest victories for one.
class ResultScreen : public GUIScreen {
    FIELDS(ResultScreen, GUIScreen, rewardCellTweenScale, showControlLogo, showControlRight, logoAnimation,
           logoLabel, logoFxTransform, fireEffect, playerWinLabel, signCell, labelCoinsReward,
           effectPointCoinsRewarde, effectPointCoinsTotal, eventCurrencyLableRoot, resultCurrencySprite,
           freechestAnimation, freechestCellTweenScale, freechestIdleEffectsTemplate, ordinaryResultLayout,
           freechestButton, freechestButtonText, freechestButtonIconCell, freechestButtonTweenScale,
           subscribeResultLayouter, subscribeChestReachedLyout, subscribeChestNotReachedLyout,
           subscribeOpenChestButton, subscribeNextButton, resultProgressbar, battlesCountLabel, skipButton,
           skipButtonTweenColor, skipTextTweenColor, goldchestCell, tankCollider, rewardForWin,
           rewardForDefeat, maxBattlesCountToOpenChest, minMatchesForInterstishialShow, showRewardDelay,
           rewardTweenScaleDuration, pauseBetweenChargeCoins, pauseBetweenRewardAndGoldChest,
           freeChestTweenScaleDuration, freeChestOpenButtonDelay, freeChestJumpDelay, pauseBeforeSkipButton,
           skipButtonTweenColorDuratio)

public:
    inline static Event<> TankColliderClick;
    /// Raised with true when a chest begins to open, and with false when it has vanished. Nothing listens.
    inline static Event<bool> OnOpenChest;

    Ref<GUIControl> showControlLogo;
    Ref<GUIControl> showControlRight;
    Ref<SkeletonAnimation> logoAnimation;
    Ref<Text> logoLabel;
    Ref<SceneObject> logoFxTransform;
    Ref<SceneObject> fireEffect;  ///< The place for the fire after a defeat.
    Ref<SceneObject> signCell;    ///< A picture of a cup that is visible only after a victory.
    Ref<Text> playerWinLabel;     ///< A text that says which of two players on one device has won.

    Ref<TweenScale> rewardCellTweenScale;
    Ref<Text> labelCoinsReward;
    Ref<SceneObject> effectPointCoinsRewarde;
    Ref<SceneObject> effectPointCoinsTotal;
    Ref<SceneObject> eventCurrencyLableRoot;  ///< The place for the effect of a reward from an event.
    Ref<Sprite> resultCurrencySprite;

    Ref<ChestAnimation> freechestAnimation;
    Ref<TweenScale> freechestCellTweenScale;
    Template<SceneObject> freechestIdleEffectsTemplate;  ///< The light around the chest.

    // The chest after the first match.
    Ref<SceneObject> ordinaryResultLayout;
    Ref<SimpleButton> freechestButton;
    Ref<Text> freechestButtonText;
    /// The icon on freechestButton. Visible if the player has to watch a video for the chest.
    Ref<SceneObject> freechestButtonIconCell;
    Ref<TweenScale> freechestButtonTweenScale;

    // The chest after later matches. Before the player has enough victories, there is only
    // subscribeNextButton.
    Ref<SceneObject> subscribeResultLayouter;
    Ref<SceneObject> subscribeChestReachedLyout;
    Ref<SceneObject> subscribeChestNotReachedLyout;
    Ref<SimpleButton> subscribeOpenChestButton;
    Ref<SimpleButton> subscribeNextButton;
    Ref<SpriteProgressBar> resultProgressbar;
    Ref<Text> battlesCountLabel;

    /// A button for leaving without the chest. Appears after some time.
    Ref<SimpleButton> skipButton;
    Ref<TweenColor> skipButtonTweenColor;
    Ref<TweenColor> skipTextTweenColor;

    Ref<SceneObject> goldchestCell;  ///< The object with the GoldchestPanel. Stays inactive.
    /// An invisible button over the cup for a victory. A press raises the event TankColliderClick.
    Ref<AdvancedButton> tankCollider;

    int rewardForWin = 120;  ///< Coins for a victory. Events have rewards of their own.
    int rewardForDefeat = 60;
    int maxBattlesCountToOpenChest = 3;
    /// The player needs this many battles for the skip button, because it shows an advertisement.
    int minMatchesForInterstishialShow = 5;

    // Delays and durations in seconds.
    float showRewardDelay = 2;
    float rewardTweenScaleDuration = 0.5f;
    float pauseBetweenChargeCoins = 1;
    float pauseBetweenRewardAndGoldChest = 1;
    float freeChestTweenScaleDuration = 0.5f;
    float freeChestOpenButtonDelay = 0.03f;
    float freeChestJumpDelay = 10;
    float pauseBeforeSkipButton = 3;
    float skipButtonTweenColorDuratio = 5;

    GameFlow::ResultScreenType ResultScreenType() const { return _resultType; }

    using GUIScreen::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnStart() override;

protected:
    void AndroidBackButtonPressed() override;

private:
    void ShowLogoAnimation();
    void ShowLogoAnimationForOneVSOneLevel();
    void PlayLogo(bool isVictory, const char* words);
    void StartScoring();
    Task<> ShowScoring(int reward);
    void ShowReward(int reward);

    void InitiaizeOrdinaryResult();
    void InitializeResultWithSubscribe();
    void ShowChest();
    void ShowSkipButton();
    void OpenButton_OnClick();
    void SubscribeOpenChestButton_OnClick();
    void OpenChest();
    void ChestAnimation_OnChestEnd(ChestsType);

    GameFlow::ResultScreenType _resultType = GameFlow::ResultScreenType::Win;
    OpenButtonType _currentOpenButtonType = OpenButtonType::FreeChest;
    Ref<SceneObject> _fxChestEffect;
};

}
