#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// One of the places of the older menu, like the choice of a cup. MainMenu says which of them is active.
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
