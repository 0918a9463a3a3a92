#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/Popup.h"
#include "progress/RouletteReward.h"
#include "ui/chests/RouletteAnimation.h"

#include <optional>

namespace engine {
class ScrollView;
}

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class ButtonWithText;
class FlyingPrizes;
class RouletteSlot;
class SimpleButton;

/// How long a chest takes until its prizes come.
struct ChestAnimationData {
    FIELDS(ChestAnimationData, void, Type, DelayBeforeFlash, DelayBeforeRouletteAnimation)

    ChestsType Type{};
    float DelayBeforeFlash = 0;  ///< Seconds, like the other.
    float DelayBeforeRouletteAnimation = 0;
};

/// A chest opens, and its prizes roll by on a belt until one of them stays. Whoever has more chests of that
/// kind may open them all at once.
class RoulettePopup : public Popup {
    FIELDS(RoulettePopup, Popup, chestAnimationsData, minOpeningChestsCount, maxOpeningChestsCount,
           giftRouletteAnimationDelay, delayBeforeEndAnimation, timeCloseDelay,
           getRewardCreateCoinsEffectDelay, chestAnimation, gopher, flashVfx, blueShineVfx, yellowShineVfx,
           contentFadeAnimation, animation, scrollContent, scrollCellPrefab, frame, arrow, multipleChestPanel,
           claimMultipleButton, skipMultipleButton, chestIcon, scrollPanelObject, scrollClaimButton,
           singleChestPanel, claimSingleButton, hurryButton, coins, gems)

public:
    static constexpr const char* CHEST_ANIMATION_APPEAR_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_OPEN_NAME = "opening";

    std::vector<ChestAnimationData> chestAnimationsData;
    int minOpeningChestsCount = 1;
    int maxOpeningChestsCount = 10;
    float giftRouletteAnimationDelay = 0.3;  ///< Seconds, like the following. In place of the chest's own.
    float delayBeforeEndAnimation = 0.8;     ///< To look at the prize.
    float timeCloseDelay = 0.4;              ///< CoroutineOpenReward waits for both.
    float getRewardCreateCoinsEffectDelay = 0.5;

    Ref<SkeletonAnimation> chestAnimation;
    Ref<SkeletonAnimation> gopher;  ///< He runs in the wheel that drives the belt.
    Ref<SceneObject> flashVfx;
    Ref<SceneObject> blueShineVfx;  ///< Behind cards and gems.
    Ref<SceneObject> yellowShineVfx;

    // The belt.
    Ref<UIFadeAnimations> contentFadeAnimation;
    Ref<RouletteAnimation> animation;
    Ref<SceneObject> scrollContent;
    Template<RouletteSlot> scrollCellPrefab;
    Ref<SceneObject> frame;  ///< Marks the middle.
    Ref<SceneObject> arrow;  ///< Every slot that passes flicks it.

    // For those who have more chests of that kind.
    Ref<SceneObject> multipleChestPanel;
    Ref<SimpleButton> claimMultipleButton;
    Ref<ButtonWithText> skipMultipleButton;
    Ref<Sprite> chestIcon;

    // For all of them at once. The finger can move the belt then.
    Ref<SceneObject> scrollPanelObject;
    Ref<SimpleButton> scrollClaimButton;
    Ref<SceneObject> singleChestPanel;
    Ref<SimpleButton> claimSingleButton;  ///< Takes them without the curtain.

    Ref<SimpleButton> hurryButton;  ///< A touch on the chest: the belt comes, or arrives, at once.

    // They fly ahead to where the counters are.
    Ref<FlyingPrizes> coins;
    Ref<FlyingPrizes> gems;

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void OnDestroy() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

    /// Shows the prizes that were drawn last, in a chest of that kind. The flag says whether the chest is
    /// seen opening.
    void Show(ChestsType chestType, bool showChest);
    void SetChest(ChestsType chestType, bool showChest);

    /// Goes on with the prizes that wait: coins and gems go to the player at once, and cards have a window of
    /// their own, which calls this again. At the end the caller of the chest hears of it.
    void ClaimMultipleRewards();

    /// Takes a prize slowly: it is seen a while longer, and the curtain falls before the next one.
    Task<> CoroutineOpenReward();

private:
    void ShowChest(ChestsType chestType, bool showChest, const std::string& showReason);
    void CleanUpScroll();
    void InitializeSlots(const std::vector<RouletteReward>& rewards);
    Task<> Roll();
    Task<> OpenLid();
    Task<> RunBelt();
    Task<> ShowPrize();
    void Hurry();
    void Reveal();
    void PlayRouletteFeedback(RouletteRewardType type);
    void OnValueChanged();
    void EndAction();
    int CountOtherChests() const;

    void ClaimButton_OnClick();
    void SkipMultipleButton_OnClick();
    void ShowMultiplyReward();
    void ScrollClaimButton_OnClick();
    void ForceGetCurrencyReward();
    void ClaimNextReward();
    void EndOpening();

    std::vector<Ref<RouletteSlot>> _cachedSlots;
    std::optional<Task<>> _opening;
    bool _isBeltRunning = false;
    ChestsType _currentChestType{};
    bool _showChestAnimation = false;
};

}
