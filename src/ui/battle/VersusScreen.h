#pragma once

#include "battle/tanks/TankType.h"
#include "ui/framework/AnimatedUiGeneralWidget.h"

namespace GameFlow {

/// One side of the banner before a match.
struct VersusSide {
    FIELDS(VersusSide, void, tankAnimation, nameLabel)

    Ref<SkeletonAnimation> tankAnimation;
    Ref<Text> nameLabel;
};

/// Tells who fights whom while the camera looks at the ground, and then lets the match begin, unless
/// WeaponCardsScreen does so.
class VersusScreen : public AnimatedUiGeneralWidget {
    FIELDS(VersusScreen, AnimatedUiGeneralWidget, left, right, delayBeforeGame, delayBeforeRoar,
           delayBeforeHide)

public:
    VersusSide left;
    VersusSide right;
    float delayBeforeGame = 0.6;   ///< Seconds until the tanks obey.
    float delayBeforeRoar = 0.25;  ///< Then the two sides meet,
    float delayBeforeHide = 1.8;   ///< and leave.

    void Show() override;

private:
    void Fill(const VersusSide& side, TankType type, const std::string& player) const;
    Task<> Present();
    void BeginMatch();
};

}
