#pragma once

#include "gameflow/GameState.h"
#include "ui/framework/UiGeneralWidget.h"

namespace engine {
class List;
}

namespace GameFlow {

class Tank;
class WeaponBarInfo;

/// The weapons with which a match begins: cards drop in and fly off, and land in the tanks as soon as the
/// camera looks at them. Then the match begins. Only some players see it: it is switched on from afar.
class WeaponCardsScreen : public UiGeneralWidget {
    FIELDS(WeaponCardsScreen, UiGeneralWidget, playerCards, guestCards)

public:
    Ref<engine::List> playerCards;
    Ref<engine::List> guestCards;  ///< Of the second player on the same device.

    void Show() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    static void Fill(engine::List& cards, const std::vector<WeaponBarInfo>& weapons);
    Task<> Present();
    Task<> Load(bool isRightTeam);
    Task<> Load(Ref<SceneObject> card, Ref<Tank> tank);

    void Level_OnRightTeamShow();
    void Level_OnLeftTeamShow();
    void GameManager_OnGameStateChanged(GameState previous, GameState current);
};

}
