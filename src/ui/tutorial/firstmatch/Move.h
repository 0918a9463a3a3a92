#pragma once

#include "ui/tutorial/firstmatch/FirstMatchPart.h"

namespace GameFlow {

/// A crate falls near the player's tank, and the player has to drive there.
class Move : public FirstMatchPart {
    FIELDS(Move, FirstMatchPart, showPopupDelay)

public:
    Move() { tutorialPart = FirstMatchTutorialPart::Move; }

    float showPopupDelay = 1;  ///< Seconds for which the player can watch the crate.

private:
    Task<> Play() override;
};

}
