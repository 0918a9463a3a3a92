#pragma once

#include "engine/ui/Leavable.h"
#include "foundation/windows/Popup.h"

namespace engine {
class List;
class ScrollView;
}

namespace GameFlow {

DECLARE_ENUM(GameState)
class ButtonWithText;
class NormalButton;
class NotificationObject;
class ShopChestScrollItem;
class ShopFreeChestScrollItem;

NAMED_ENUM(ShopTabType, int, Chest = 0, Card = 1)

/// A tab of the shop: its button and its contents.
struct TabReferences {
    FIELDS(TabReferences, void, tabType, button, contentRoot)

    ShopTabType tabType = ShopTabType::Chest;
    Ref<ButtonWithText> button;
    Ref<SceneObject> contentRoot;
};

/// The shop, with one tab for chests and one for cards.
class ShopWindow : public Popup, public engine::Leavable {
    FIELDS(ShopWindow, Popup, tabsReferences, activeLook, inactiveLook, chestsParent, freeChestCellPrefab,
           chestCellPrefab, cardsParent, cardsScrollRect, cardsTimerLabel, notificationToCardsPanel,
           backButton, keeper, flashVfx)

public:
    // Names of the shop's tabs for analytics.
    static constexpr auto WindowNameChests = "shop/chests";
    static constexpr auto WindowNameCards = "shop/card";

    std::vector<TabReferences> tabsReferences;
    std::string activeLook = "yellow";    ///< Look of the open tab's button, as Button::SetLook expects it.
    std::string inactiveLook = "purple";  ///< Look of the other tab's button.

    Ref<SceneObject> chestsParent;
    Template<ShopFreeChestScrollItem> freeChestCellPrefab;
    Template<ShopChestScrollItem> chestCellPrefab;

    Ref<List> cardsParent;  ///< The list of cards. Each item has a ShopCardScrollItem.
    Ref<ScrollView> cardsScrollRect;
    Ref<Text> cardsTimerLabel;
    Ref<NotificationObject> notificationToCardsPanel;  ///< Marks the tab if there are new cards.

    Ref<NormalButton> backButton;
    Ref<SkeletonAnimation> keeper;  ///< The shopkeeper, who lifts his helmet after each sale.
    Ref<SceneObject> flashVfx;      ///< Sparks over the shopkeeper's desk.

    // Open the shop at one of its tabs, or switch to that tab.
    void ShowChestWindow() { ShowTab(ShopTabType::Chest, "open_hangar"); }
    void ShowCardsWindow() { ShowTab(ShopTabType::Card, "open_hangar"); }

    void Initialize();    ///< Creates all chests and cards anew, and takes the cards as seen.
    void RemoveSlot();    ///< Does the same as Initialize. Not called.
    void RefreshSlots();  ///< Puts the items back in their original order. Not called.
    void PlayFlashVfx() const;
    void SetStateCardsScrollRect(bool isEnabled) const;

    using Popup::Hide;
    using Popup::Show;
    void Show() override;
    void Show(const std::string& showReason) override { ShowTab(ShopTabType::Chest, showReason); }
    void Hide(const std::string& result) override;

    void OnCreate() override;
    void OnFrame() override;
    void OnBack() override;

private:
    void ShowTab(ShopTabType type, const std::string& showReason);
    TabReferences GetTabReferencesByType(ShopTabType type) const;
    void ChangeLayoutersVisibility();
    void InitializeChestSlots();
    void InitializeCardSlots();
    void OnNewCardsGenerated();
    void RefreshCountOfAvailableChests();
    void TryShowOpenCardWindowEffect();
    void OnMoneyUpdate(bool isMore, const char* sound);
    void OnCardClaimed();
    void BackButton_OnClick();
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
    static void PauseSounds(bool isPaused);

    bool _isChestOpening = false;     // Whether a chest is opening in a window of the older interface.
    std::optional<ShopTabType> _tab;  // The open tab, or none while the shop is closed.
    std::vector<Ref<ShopChestScrollItem>> _chestScrollItemList;
};

}
