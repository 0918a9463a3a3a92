/*
 * Declares the panel that joins the scroll list, the info zone and a selection path into one
 * sequence of choices.
 */
#pragma once

#include "foundation/kinds/LevelType.h"
#include "ui/legacy/menu/RightPanelState.h"
#include "ui/legacy/menu/TankSelectionPath.h"

#include <memory>

namespace GameFlow {

class GUITank;
class ScrollRectWrapper;
class SelectTankScrollItem;
class TankInfoZone;

/// Lets the player choose the tanks for a match, one after the other, and then starts the match.
class TankSelectionPanel : public RightPanelState {
    FIELDS(TankSelectionPanel, RightPanelState, levelType, scroll, item, itemsParent, infoZone, question)

public:
    // Read in OnCreate to pick the path, so a later change would alter how the match starts but
    // not the steps.
    LevelType levelType = LevelType::StoryLevel;
    Ref<ScrollRectWrapper> scroll;
    Template<SelectTankScrollItem> item;
    Ref<SceneObject> itemsParent;
    Ref<TankInfoZone> infoZone;
    Ref<Text> question;

    void OnCreate() override;
    void Show() override;

private:
    void MakeItems();
    void BeginStep();
    void ShowTank(int number);
    void Choose(bool canChoose);
    void GiveBack();
    void BuyTank();
    void StartMatch();

    std::unique_ptr<TankSelectionPathBase> _path;
    // In the order of the items given to scroll. Filled at the first Show and reused afterwards.
    std::vector<Ref<SelectTankScrollItem>> _items;
    // Index in _items, from 0, whereas ShowTank receives a number from 1.
    int _current = 0;
};

}
