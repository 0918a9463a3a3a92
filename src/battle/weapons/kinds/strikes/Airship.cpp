#include "battle/weapons/kinds/strikes/Airship.h"

#include "battle/weapons/kinds/strikes/AirshipEmpty.h"

namespace GameFlow {

COMPONENT(Airship)

void Airship::OnEnable() {
    AirshipEmpty::OnDeathOccured.Add(this, &Airship::AirshipEmpty_OnDeathOccured);
}

void Airship::OnDisable() {
    AirshipEmpty::OnDeathOccured.Remove(this, &Airship::AirshipEmpty_OnDeathOccured);
}

}
