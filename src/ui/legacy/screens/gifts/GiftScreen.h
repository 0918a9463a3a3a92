#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

struct GiftInfo;
class GiftCell;

/// The gifts of fifteen days, in rows.
class GiftScreen : public GUIScreen {
    FIELDS(GiftScreen, GUIScreen, giftCellTemplate, rootLayout, columns, coinsLabel, coinsRoot,
           coinsIconSprite, gemsLabel)

public:
    Template<GiftCell> giftCellTemplate;
    Ref<SceneObject> rootLayout;  ///< Has a Grid.
    int columns = 5;
    Ref<Text> coinsLabel;
    Ref<SceneObject> coinsRoot;
    Ref<SceneObject> coinsIconSprite;
    Ref<Text> gemsLabel;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

protected:
    void OpenAnimationEnd() override;
    void CloseAnimationEnd() override;
    void AndroidBackButtonPressed() override { Leave(GameState::Menu); }

private:
    void UpdateCounters(bool isMore);
    void EventsDispatcher_GiftClaimed(const GiftInfo& info);
};

}
