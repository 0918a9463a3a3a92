#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"

namespace GameFlow {

/// A crystal that stands on a slope as grass does, and sinks with a bang. See CrystalShot.
class CrystalShotEmpty : public GroundElement {
    FIELDS(CrystalShotEmpty, GroundElement, crystalShotLength, showSeconds, hideSeconds)

public:
    float crystalShotLength = 200;  ///< Its place in the row.
    float showSeconds = 0.15f;
    float hideSeconds = 0.15f;

    void Flip();  ///< For a row to the left.
    void Hide() override;

    void StartMovingAction() override;

private:
    Task<> Show();
    Task<> Sink();
};

}
