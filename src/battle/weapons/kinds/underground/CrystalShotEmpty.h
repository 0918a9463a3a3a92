#pragma once

#include "battle/weapons/kinds/underground/GroundElement.h"

namespace engine {
struct Notice;
class SkeletonAnimation;
}

namespace GameFlow {

/// A crystal of a CrystalShot. It stands at a right angle to the slope, and explodes when it sinks.
class CrystalShotEmpty : public GroundElement {
    FIELDS(CrystalShotEmpty, GroundElement, crystalShotAnimation, showAnimationName, hideAnimationName,
           crystalShotLength, rayCastsettings)

public:
    /// A ray along an edge of the crystal, which finds the tanks to hurt. It begins at rayCastRootTransform.
    struct RayCastRootsSettings {
        FIELDS(RayCastRootsSettings, void, rayCastRootTransform, rayCastLength)
        Ref<SceneObject> rayCastRootTransform;
        float rayCastLength = 0;
    };

    Ref<SkeletonAnimation> crystalShotAnimation;
    std::string showAnimationName = "show";
    std::string hideAnimationName = "hide";
    float crystalShotLength = 200;  ///< Width of the crystal in the row.
    std::vector<RayCastRootsSettings> rayCastsettings;

    void Initialize();  ///< Makes the crystal grow.
    void Flip();        ///< Mirrors the crystal for a row to the left.
    void Hide() override;

    void OnEnable() override;

protected:
    void CastRaycast() override;

private:
    void CrystalShotAnimation_OnNotice(const Notice& notice);
};

}
