#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A state of MainMenu, such as the choice of a tournament.
class MainMenuState : public Component {
    FIELDS(MainMenuState, Component)

public:
    Event<> OnActivated;
    Event<> OnDeactivated;

    virtual void Activate();
    virtual void Deactivate();
    bool IsActive() const { return _isActive; }

private:
    bool _isActive = false;
};

}
