/*
 * Keeps the current damage apart from the template's, which is converted on request and never
 * overwritten here.
 */
#include "battle/weapons/base/DamageBase.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DamageBase)

void DamageBase::SetDamageInfo(const DamageInfo& info) {
    _damageInfo = info;
    _damageInfo->damageInfoCount = std::max(info.damageInfoCount, 1);
}

DamageInfo DamageBase::GetStartDamageInfo() const {
    DamageInfo info = damageInfo;
    info.force *= DAMAGE_SCALE;
    info.explosionDamage *= SCALE;
    info.hitDamage *= SCALE;
    return info;
}

void DamageBase::SetMultiplier(float multiplier) {
    if (multiplier == 0)
        return;
    const DamageInfo start = GetStartDamageInfo();
    // Starts from the current info, so that changes to other values survive. A template damage of
    // 3 with multiplier 2 always gives 60.
    DamageInfo info = GetDamageInfo();
    info.explosionDamage = start.explosionDamage * multiplier;
    info.hitDamage = start.hitDamage * multiplier;
    SetDamageInfo(info);
}

}
