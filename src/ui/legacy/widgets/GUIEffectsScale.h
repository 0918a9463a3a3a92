#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Scales an effect of the battle to the size of the interface, as soon as the effect is created.
class GUIEffectsScale : public Component {
    FIELDS(GUIEffectsScale, Component, isXScale, isYScale, isZScale, isChildrenPositionScale)

public:
    // The directions in which the object is scaled. Its particles are scaled in all directions.
    bool isXScale = true;
    bool isYScale = true;
    bool isZScale = true;
    /// If false, particles keep their distance from the object.
    bool isChildrenPositionScale = true;

    void Scale(float multiplier);

    /// Gives the effect its original size again.
    void ResetScale();

    void OnCreate() override;
};

/// Scales only the particles and ribbons of an effect, not the object itself.
class GUIEffectsScaleWithoutRootMultiply : public GUIEffectsScale {
    FIELDS(GUIEffectsScaleWithoutRootMultiply, GUIEffectsScale)

public:
    void OnCreate() override;
};

}
