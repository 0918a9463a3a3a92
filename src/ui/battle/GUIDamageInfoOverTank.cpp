/*
 * Shows one rounded loss with a minus sign, moves it for 1.5 seconds, then announces the end and
 * destroys itself.
 */
#include "ui/battle/GUIDamageInfoOverTank.h"

#include "battle/match/RoundHalfToEven.h"

namespace GameFlow {

COMPONENT(GUIDamageInfoOverTank)

void GUIDamageInfoOverTank::ShowDamage(float damage) {
    pointsLabel->SetText("-" + std::to_string(RoundHalfToEven(damage)));
    Tween(*pointsLabel).Position({0, 100, 0}, 1.5s).Then([this] {
        OnDamagedOverTankShowed();
        GetOwner().Destroy();
    });
}

}
