#pragma once

#include "ui/legacy/menu/MenuButtonRefs.h"

namespace GameFlow {

class MainMenu;

/// Locks the button of a game mode until the progress that it shows, such as "3/5 battles", is enough.
class ButtonLockTrigger : public Component {
    FIELDS(ButtonLockTrigger, Component, type, key, mainMenu)

public:
    static constexpr const char* UNLOCK_KEY = "ui.screen.mainmenu.label.battle.need";

    MenuButtonType type = MenuButtonType::LocalMultiplayer;
    std::string key;  ///< Key of the text that the unlocked button shows.
    Ref<MainMenu> mainMenu;

    void OnCreate() override;

    /// Shows the progress, or unlocks the button. If the progress is exactly the needed value, marks the
    /// button as new, and later calls do nothing.
    void UpdateProgress(int progress);

protected:
    /// Sets which progress counts (battles or tanks), and how much of it unlocks the button.
    virtual void SetupLocks();

    int requiredToUnlock = 100;
    int currentProgress = 0;
    std::string unlockType;  // The word behind the numbers on the button, such as "battles".

private:
    bool _unlockedAlready = false;
};

}
