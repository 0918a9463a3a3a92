#pragma once

#include "foundation/kinds/WeaponType.h"
#include "ui/tutorial/firstmatch/FirstMatchPart.h"

namespace GameFlow {

/// A part of the tutorial match in which the opponent fires.
class AiShotPart : public FirstMatchPart {
    FIELDS(AiShotPart, FirstMatchPart, endPartDelay)

public:
    float endPartDelay = 0;  ///< Seconds from the opponent's shot to the next part.

protected:
    WeaponType _weaponType = WeaponType::Frostbite;

private:
    Task<> Play() override;
    virtual void ReportShot() const = 0;
};

/// The opponent's first shot.
class AiFirstShot : public AiShotPart {
    FIELDS(AiFirstShot, AiShotPart)

public:
    AiFirstShot() {
        tutorialPart = FirstMatchTutorialPart::AiFirstShot;
        _weaponType = WeaponType::Frostblast;
    }

private:
    void ReportShot() const override { Report(5); }
};

/// The opponent's second shot, before the player learns to drive.
class AiSecondShot : public AiShotPart {
    FIELDS(AiSecondShot, AiShotPart)

public:
    AiSecondShot() { tutorialPart = FirstMatchTutorialPart::AiSecondShot; }

private:
    void ReportShot() const override { Report(9); }
};

/// All later shots of the opponent. Only the first of them is reported.
class AIShootLoop : public AiShotPart {
    FIELDS(AIShootLoop, AiShotPart)

public:
    AIShootLoop() { tutorialPart = FirstMatchTutorialPart::AIShotLoop; }

private:
    void ReportShot() const override;
};

}
