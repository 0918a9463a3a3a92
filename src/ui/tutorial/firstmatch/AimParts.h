#pragma once

#include "ui/tutorial/firstmatch/FirstMatchPart.h"

namespace GameFlow {

/// Shows how to aim, before the player's first turn.
class ShowAimTutorialPopup : public FirstMatchPart {
    FIELDS(ShowAimTutorialPopup, FirstMatchPart)

public:
    ShowAimTutorialPopup() { tutorialPart = FirstMatchTutorialPart::ShowAimPopup; }

private:
    Task<> Play() override;
};

/// The player's first shot, which has to be aimed along the yellow dots.
class Targeting : public FirstMatchPart {
    FIELDS(Targeting, FirstMatchPart)

public:
    Targeting() { tutorialPart = FirstMatchTutorialPart::Targeting; }

    void Hide() override;

private:
    Task<> Play() override;
};

/// All later shots of the player.
class PlayerShotLoop : public FirstMatchPart {
    FIELDS(PlayerShotLoop, FirstMatchPart)

public:
    PlayerShotLoop() { tutorialPart = FirstMatchTutorialPart::PlayerShotLoop; }

private:
    Task<> Play() override;
};

}
