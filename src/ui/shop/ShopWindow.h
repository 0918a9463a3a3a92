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

/// The halves of the shop.
NAMED_ENUM(ShopTabType, int, Chest = 0, Card = 1)

/// A tab: its button, and what it shows.
struct TabReferences {
    FIELDS(TabReferences, void, tabType, button, contentRoot)

    ShopTabType tabType = ShopTabType::Chest;
    Ref<ButtonWithText> button;
    Ref<SceneObject> contentRoot;
};

/// The shop: chests on one side, upgrade cards on the other.
class ShopWindow : public Popup, public engine::Leavable {
    FIELDS(ShopWindow, Popup, tabsReferences, activeLook, inactiveLook, chestsParent, freeChestCellPrefab,
           chestCellPrefab, cardsParent, cardsScrollRect, cardsTimerLabel, notificationToCardsPanel,
           backButton, keeper, flashVfx)

public:
    // What reports call its halves.
    static constexpr auto WindowNameChests = "shop/chests";
    static constexpr auto WindowNameCards = "shop/card";

    std::vector<TabReferences> tabsReferences;
    std::string activeLook = "yellow";  ///< Of the button.
    std::string inactiveLook = "purple";

    Ref<SceneObject> chestsParent;
    Template<ShopFreeChestScrollItem> freeChestCellPrefab;
    Template<ShopChestScrollItem> chestCellPrefab;

    Ref<List> cardsParent;  ///< Of items like ShopCardScrollItem.
    Ref<ScrollView> cardsScrollRect;
    Ref<Text> cardsTimerLabel;
    Ref<NotificationObject> notificationToCardsPanel;  ///< There are new cards.

    Ref<NormalButton> backButton;
    Ref<SkeletonAnimation> keeper;  ///< Lifts his helmet after each sale.
    Ref<SceneObject> flashVfx;      ///< Over the counter.

    // Open it on one of its halves, or go there.
    void ShowChestWindow() { ShowTab(ShopTabType::Chest, "open_hangar"); }
    void ShowCardsWindow() { ShowTab(ShopTabType::Card, "open_hangar"); }

    void Initialize();    ///< Puts everything out anew;
    void RemoveSlot();    ///< also when something is gone.
    void RefreshSlots();  ///< Puts chests and cards back in order.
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

    bool _isChestOpening = false;     // In a window of the older interface.
    std::optional<ShopTabType> _tab;  // None while it is closed.
    std::vector<Ref<ShopChestScrollItem>> _chestScrollItemList;
};

}
