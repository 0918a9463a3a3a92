/*
 * Adds a "radiation" event to the common ones, which shows the lantern effects, the sign and the
 * particles for 5 seconds.
 */
#include "ui/menu/garage/GarageTankAtomic.h"

namespace GameFlow {

COMPONENT(GarageTankAtomic)

void GarageTankAtomic::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event != "radiation")
        return;
    PlayEffects(fxLanternType, fxLanternTransform, 5);
    PlayEffect(fxRadiationSignType, fxRadiationSignTransform, 5);
    PlayEffect(fxRadiationParticleType, fxRadiationParticleTransform, 5);
}

}
