#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace engine {
class Grid;
}

namespace GameFlow {

struct GiftInfo;
class GiftCell;
class GUILayoutCell;
class GUILayouter;

/// Shows the daily gifts of many days in rows.
class GiftScreen : public GUIScreen {
    FIELDS(GiftScreen, GUIScreen, giftCellTemplate, rootLayout, rootContentCell, coinsRoot, coinsIconSprite,
           coinsLabel, coinsCell, coinsLayouter, rootCoinsCell, gemsLabel, gemsCell, gemsLayouter,
           rootGemsCell)

public:
    static constexpr float IPHONE_12_MINI_CONTENT_SIZE = 250;

    Template<GiftCell> giftCellTemplate;
    Ref<engine::Grid> rootLayout;
    /// The cell around all gifts. It is smaller on one small device.
    Ref<GUILayoutCell> rootContentCell;
    Ref<SceneObject> coinsRoot;
    Ref<SceneObject> coinsIconSprite;

    // The player's coins and gems, for ShowAmount.
    Ref<Text> coinsLabel;
    Ref<GUILayoutCell> coinsCell;
    Ref<GUILayouter> coinsLayouter;
    Ref<GUILayoutCell> rootCoinsCell;
    Ref<Text> gemsLabel;
    Ref<GUILayoutCell> gemsCell;
    Ref<GUILayouter> gemsLayouter;
    Ref<GUILayoutCell> rootGemsCell;

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override { ShowMoney(); }

protected:
    void OpenAnimationEnd() override;
    void CloseAnimationEnd() override;
    void AndroidBackButtonPressed() override { Leave(GameState::Menu); }

private:
    void ShowMoney();
    void UpdateCounters(bool isMore);
    void EventsDispatcher_GiftClaimed(const GiftInfo& info);
};

}
