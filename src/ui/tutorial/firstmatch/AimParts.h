#pragma once

#include "ui/tutorial/firstmatch/LessonPart.h"

namespace GameFlow {

/// Shows how to aim, before the player's first turn.
class ShowAimTutorialPopup : public LessonPart {
    FIELDS(ShowAimTutorialPopup, LessonPart)

public:
    ShowAimTutorialPopup() { tutorialPart = FirstMatchTutorialPart::ShowAimPopup; }

private:
    Task<> Play() override;
};

/// The player's first shot, which has to be aimed along the yellow dots.
class Targeting : public LessonPart {
    FIELDS(Targeting, LessonPart)

public:
    Targeting() { tutorialPart = FirstMatchTutorialPart::Targeting; }

    void Hide() override;

private:
    Task<> Play() override;
};

/// All later shots of the player.
class PlayerShotLoop : public LessonPart {
    FIELDS(PlayerShotLoop, LessonPart)

public:
    PlayerShotLoop() { tutorialPart = FirstMatchTutorialPart::PlayerShotLoop; }

private:
    Task<> Play() override;
};

}
