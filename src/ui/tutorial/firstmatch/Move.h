#pragma once

#include "ui/tutorial/firstmatch/LessonPart.h"

namespace GameFlow {

/// A crate falls in front of the player, who has to fetch it.
class Move : public LessonPart {
    FIELDS(Move, LessonPart, showPopupDelay)

public:
    Move() { tutorialPart = FirstMatchTutorialPart::Move; }

    float showPopupDelay = 1;  ///< Seconds to watch the crate.

private:
    Task<> Play() override;
};

}
