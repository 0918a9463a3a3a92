#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A button for a tank in TournamentScrollViewTanksController. The tank can't be chosen if it has fought in
/// another tournament today.
class TournamentButtonTankController : public BaseButtonTankController {
    FIELDS(TournamentButtonTankController, BaseButtonTankController, useObject, panelNumber, textNumber,
           health, textHealth)

public:
    Ref<SceneObject> useObject;  ///< A mark that shows that the tank has fought in another tournament today.
    Ref<SceneObject> panelNumber;
    Ref<Text> textNumber;  ///< A text that says whether the tank fights first or second.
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
