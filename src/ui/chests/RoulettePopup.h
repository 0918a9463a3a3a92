#pragma once

#include "engine/core/Enum.h"
#include "foundation/windows/animations/UIFadeAnimations.h"
#include "foundation/windows/Popup.h"
#include "progress/RouletteReward.h"
#include "ui/chests/RouletteAnimation.h"

namespace engine {
class ScrollView;
}

namespace GameFlow {

DECLARE_ENUM(ChestsType)
class ButtonWithText;
class FlyingPrizes;
class RouletteSlot;
class SimpleButton;

/// How long a chest of one type takes to open.
struct ChestAnimationData {
    FIELDS(ChestAnimationData, void, Type, DelayBeforeFlash, DelayBeforeRouletteAnimation)

    ChestsType Type{};
    float DelayBeforeFlash = 0;              ///< Seconds from the appearance of the chest to the flash.
    float DelayBeforeRouletteAnimation = 0;  ///< Seconds from the flash to the start of the belt.
};

/// The popup in which a chest opens. The prizes roll by on a belt until one of them stays in the middle. If
/// the player has more chests of the same type, several can be opened at once.
class RoulettePopup : public Popup {
    FIELDS(RoulettePopup, Popup, chestAnimationsData, minOpeningChestsCount, maxOpeningChestsCount,
           giftRouletteAnimationDelay, delayBeforeEndAnimation, timeCloseDelay,
           getRewardCreateCoinsEffectDelay, chestAnimation, gopher, flashVfx, blueShineVfx, yellowShineVfx,
           contentFadeAnimation, animation, scrollContent, scrollCellPrefab, frame, arrow, multipleChestPanel,
           claimMultipleButton, skipMultipleButton, chestIcon, scrollPanelObject, scrollClaimButton,
           singleChestPanel, claimSingleButton, coins, gems)

public:
    static constexpr const char* CHEST_ANIMATION_APPEAR_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_OPEN_NAME = "opening";

    std::vector<ChestAnimationData> chestAnimationsData;
    int minOpeningChestsCount = 1;
    int maxOpeningChestsCount = 10;
    float giftRouletteAnimationDelay = 0.3;  ///< Seconds until the belt starts, if no chest is shown.
    float delayBeforeEndAnimation = 0.8;     ///< Seconds for which the player sees the won prize.
    // Only for CoroutineOpenReward, which waits for the sum of these two times, in seconds.
    float timeCloseDelay = 0.4;
    float getRewardCreateCoinsEffectDelay = 0.5;

    Ref<SkeletonAnimation> chestAnimation;
    Ref<SkeletonAnimation> gopher;  ///< Runs in the wheel, and seems to drive the belt.
    Ref<SceneObject> flashVfx;
    Ref<SceneObject> blueShineVfx;    ///< A light behind cards and gems.
    Ref<SceneObject> yellowShineVfx;  ///< A light behind coins.

    // The belt with the prizes.
    Ref<UIFadeAnimations> contentFadeAnimation;
    Ref<RouletteAnimation> animation;
    Ref<SceneObject> scrollContent;
    Template<RouletteSlot> scrollCellPrefab;
    Ref<SceneObject> frame;  ///< Surrounds the slot in the middle of the belt.
    Ref<SceneObject> arrow;  ///< Pushed by each slot that passes the middle.

    // A panel that offers to open more chests of the same type at once. Shown after the prize.
    Ref<SceneObject> multipleChestPanel;
    Ref<SimpleButton> claimMultipleButton;
    Ref<ButtonWithText> skipMultipleButton;
    Ref<Sprite> chestIcon;

    // The prizes of several chests that were opened at once. The player can drag the belt to see all of them.
    Ref<SceneObject> scrollPanelObject;
    Ref<SimpleButton> scrollClaimButton;
    Ref<SceneObject> singleChestPanel;
    Ref<SimpleButton> claimSingleButton;

    // Effects that let coins and gems fly to the counters as soon as the player has won them.
    Ref<FlyingPrizes> coins;
    Ref<FlyingPrizes> gems;

    using Popup::Hide;
    using Popup::Show;
    void OnCreate() override;
    void OnDestroy() override;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;

    void SetChest(ChestsType chestType, bool showChest);

    /// Gives the remaining prizes to the player: coins and gems at once, cards in GetWeaponPopup, which then
    /// calls this function again. After the last prize, calls back the code that opened the chest.
    void ClaimMultipleRewards();

    /// Gives the current prize to the player, and goes on with the next one. The game doesn't call this.
    Task<> CoroutineOpenReward();

private:
    void CleanUpScroll();
    void InitializeSlots(const std::vector<RouletteReward>& rewards);
    Task<> Roll();
    Task<> OpenLid();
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
    ChestsType _currentChestType{};
    bool _showChestAnimation = false;
};

}
