#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Makes an effect of the battle as large as the interface of this screen wants it, as soon as it is added.
class GUIEffectsScale : public Component {
    FIELDS(GUIEffectsScale, Component, isXScale, isYScale, isZScale, isChildrenPositionScale)

public:
    // In which directions the object itself grows.
    bool isXScale = true;
    bool isYScale = true;
    bool isZScale = true;
    bool isChildrenPositionScale = true;  ///< Or its particles stay where they are.

    void Scale(float multiplier);

    /// Gives back the size that the effect had before.
    void ResetScale();

    void OnCreate() override;
};

/// Only the particles and ribbons grow.
class GUIEffectsScaleWithoutRootMultiply : public GUIEffectsScale {
    FIELDS(GUIEffectsScaleWithoutRootMultiply, GUIEffectsScale)

public:
    void OnCreate() override;
};

}
