#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"

namespace GameFlow {

/// A crystal that stands on a slope as grass does, and sinks with a bang. See CrystalShot.
class CrystalShotEmpty : public GroundElement {
    FIELDS(CrystalShotEmpty, GroundElement, crystalShotAnimation, crystalShotLength, rayCastsettings,
           showSeconds, hideSeconds)

public:
    /// An edge: from its root so far along the slope.
    struct RayCastRootsSettings {
        FIELDS(RayCastRootsSettings, void, rayCastRootTransform, rayCastLength)
        Ref<SceneObject> rayCastRootTransform;
        float rayCastLength = 0;
    };

    Ref<SceneObject> crystalShotAnimation;  ///< What grows and sinks.
    float crystalShotLength = 200;          ///< Its place in the row.
    std::vector<RayCastRootsSettings> rayCastsettings;
    float showSeconds = 0.15f;
    float hideSeconds = 0.15f;

    void Flip();  ///< For a row to the left.
    void Hide() override;
    void StartMovingAction() override;

protected:
    void CastRaycast() override;

private:
    Task<> Show();
    Task<> Sink();
    void SetHeight(float share) const;
};

}
