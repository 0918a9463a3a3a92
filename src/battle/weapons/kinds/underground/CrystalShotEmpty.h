#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"

namespace engine {
struct Notice;
class SkeletonAnimation;
}

namespace GameFlow {

/// A crystal that stands on a slope as grass does, and sinks with a bang. See CrystalShot.
class CrystalShotEmpty : public GroundElement {
    FIELDS(CrystalShotEmpty, GroundElement, crystalShotAnimation, showAnimationName, hideAnimationName,
           crystalShotLength, rayCastsettings)

public:
    /// An edge: from its root so far along the slope.
    struct RayCastRootsSettings {
        FIELDS(RayCastRootsSettings, void, rayCastRootTransform, rayCastLength)
        Ref<SceneObject> rayCastRootTransform;
        float rayCastLength = 0;
    };

    Ref<SkeletonAnimation> crystalShotAnimation;
    std::string showAnimationName = "show";  ///< How it grows
    std::string hideAnimationName = "hide";  ///< and sinks.
    float crystalShotLength = 200;           ///< Its place in the row.
    std::vector<RayCastRootsSettings> rayCastsettings;

    void Initialize();  ///< It grows.
    void Flip();        ///< For a row to the left.
    void Hide() override;

    void OnEnable() override;

protected:
    void CastRaycast() override;

private:
    void CrystalShotAnimation_OnNotice(const Notice& notice);
};

}
