#pragma once

#include "ui/menu/states/MenuButtonRefs.h"

namespace GameFlow {

class MainMenu;

/// Locks the button of a mode until the player has come far enough, and says on it how far that is: "3/5
/// battles".
class ButtonLockTrigger : public Component {
    FIELDS(ButtonLockTrigger, Component, type, key, mainMenu)

public:
    static constexpr const char* UNLOCK_KEY = "ui.screen.mainmenu.label.battle.need";

    MenuButtonType type = MenuButtonType::LocalMultiplayer;
    std::string key;  ///< Of the text of the open button.
    Ref<MainMenu> mainMenu;

    void OnCreate() override;

    /// Once it has seen the very step that opens the mode, the button stays as it is then: new.
    void UpdateProgress(int progress);

protected:
    /// Finds out what is counted and how much of it is needed.
    virtual void SetupLocks();

    int requiredToUnlock = 100;
    int currentProgress = 0;
    std::string unlockType;  // "battles".

private:
    bool _unlockedAlready = false;
};

}
