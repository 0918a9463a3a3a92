#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A button for a tank in TournamentScrollViewTanksController.
class TournamentButtonTankController : public BaseButtonTankController {
    FIELDS(TournamentButtonTankController, BaseButtonTankController, useObject, panelNumber, textNumber,
           health, textHealth)

public:
    Ref<SceneObject> useObject;  ///< Marks a tank that has to rest after winning a tournament.
    Ref<SceneObject> panelNumber;
    Ref<Text> textNumber;  ///< Says whether the tank fights first or second.
    Ref<SceneObject> health;
    Ref<Text> textHealth;

    void Initialize(const std::string& sprite, bool isOpenTank) override;
    void Initialize(const std::string& sprite, bool isOpenTank, bool isUsedInTournament);
    void SetStateUseObject(bool isShown) { useObject->SetActive(isShown); }
    void SetStatePanelNumber(bool isShown) { panelNumber->SetActive(isShown); }
    void SetTextNumber(const std::string& number) { textNumber->SetText(number); }
    void UpdateViewChooseTank(bool state, const std::string& number);
    void SetHealth(bool isShown, int points);
};

}
