#pragma once

#include "foundation/kinds/ResultScreenType.h"
#include "foundation/tweens/TweenScale.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class AdvancedButton;
class GarageTank;
class ResultChestPanel;
class SimpleButton;

/// The end of a match: the sign, then the reward, then a chest.
class ResultScreen : public GUIScreen {
    FIELDS(ResultScreen, GUIScreen, rewardCellTweenScale, showControlLogo, showControlRight, logoAnimation,
           logoLabel, winner, logoFxTransform, fireEffect, playerWinLabel, signCell, labelCoinsReward,
           effectPointCoinsRewarde, effectPointCoinsTotal, eventCurrencyLableRoot, resultCurrencySprite,
           chest, goldchestCell, subscribeNextButton, tankCollider, rewardForWin, rewardForDefeat,
           showRewardDelay, rewardTweenScaleDuration, pauseBetweenChargeCoins, pauseBetweenRewardAndGoldChest)

public:
    inline static Event<> TankColliderClick;
    inline static Event<bool> OnOpenChest;  ///< Whether it begins or ends.

    Ref<GUIControl> showControlLogo;
    Ref<GUIControl> showControlRight;
    Ref<SkeletonAnimation> logoAnimation;
    Ref<Text> logoLabel;
    Ref<GarageTank> winner;
    Ref<SceneObject> logoFxTransform;
    Ref<SceneObject> fireEffect;  ///< Where the beaten one burns.
    Ref<SceneObject> signCell;    ///< For those who have won.
    Ref<Text> playerWinLabel;     ///< Which of two friends it was.

    Ref<TweenScale> rewardCellTweenScale;
    Ref<Text> labelCoinsReward;
    Ref<SceneObject> effectPointCoinsRewarde;
    Ref<SceneObject> effectPointCoinsTotal;
    Ref<SceneObject> eventCurrencyLableRoot;  ///< The same for the currency of an event.
    Ref<Sprite> resultCurrencySprite;

    Ref<ResultChestPanel> chest;
    Ref<SceneObject> goldchestCell;  ///< A GoldchestPanel. It sleeps until somebody switches it on.
    Ref<SimpleButton> subscribeNextButton;
    Ref<AdvancedButton> tankCollider;  ///< The tank hears a touch.

    int rewardForWin = 120;  ///< Coins. Events have rewards of their own.
    int rewardForDefeat = 60;

    // Seconds.
    float showRewardDelay = 2;
    float rewardTweenScaleDuration = 0.5f;
    float pauseBetweenChargeCoins = 1;
    float pauseBetweenRewardAndGoldChest = 1;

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
    void Chest_OnLeft();

    GameFlow::ResultScreenType _resultType = GameFlow::ResultScreenType::Win;
};

}
