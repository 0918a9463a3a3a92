#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank with a glowing reactor, from which radiation escapes now and then.
class GarageTankAtomic : public GarageTank {
    FIELDS(GarageTankAtomic, GarageTank, fxRadiationSignType, fxRadiationSignTransform,
           fxRadiationParticleType, fxRadiationParticleTransform)

public:
    EffectType fxRadiationSignType = EffectType::TankAtomicSign;
    Ref<SceneObject> fxRadiationSignTransform;
    EffectType fxRadiationParticleType = EffectType::TankAtomicParticles;
    Ref<SceneObject> fxRadiationParticleTransform;

protected:
    void TankAnimation_State_Event(const std::string& event) override;
};

}
