#include "battle/weapons/base/WeaponLevelGain.h"

#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "progress/CharacterManager.h"

#include <cmath>
#include <set>

namespace GameFlow {

namespace {

using Pieces = std::vector<WeaponSpawnObjects>;

const Pieces& GetPieces(const WeaponGeneral& weapon, const WeaponLevelUpgradeSettings& settings, int level) {
    static const Pieces None;
    const Pieces& pieces = settings.GetSpawnObjects(level);
    const Emission* emission = weapon.GetOwner().Find<Emission>();
    return !pieces.empty() ? pieces : emission ? emission->emittedObjectsTemplates : None;
}

int Count(const Pieces& pieces) {
    int count = 0;
    for (const WeaponSpawnObjects& piece : pieces)
        count += piece.spawnWeaponCount;
    return count;
}

/// Hits are rounded: weak ones grow by leaps.
constexpr float WeakHit = 8;

int GetPercent(const WeaponGeneral& weapon, int level) {
    const auto* settings = weapon.GetOwner().Find<WeaponLevelUpgradeSettings>();
    const auto* damage = weapon.GetOwner().Find<WeaponDamage>();
    if (!settings || !damage || level > settings->GetLevelCount())
        return 0;
    const DamageInfo& info = damage->damageInfo;
    const float before = settings->GetSettings(level - 1).damageMultiplier;
    const float now = settings->GetSettings(level).damageMultiplier;
    const float strength = std::max(info.hitDamage, info.explosionDamage) * DamageBase::SCALE;
    return strength < WeakHit || now <= before ? 0 : int(std::round((now / before - 1) * 100));
}

}

WeaponLevelGain WeaponLevelGain::Find(WeaponType type, int level) {
    const WeaponGeneral& weapon = *CharacterManager::Instance().WeaponByType(type);
    const auto* settings = weapon.GetOwner().Find<WeaponLevelUpgradeSettings>();
    if (!settings || level < 2 || level > settings->GetLevelCount() ||
        WeaponLevelUpgradeManager::IsUniqueLevelUpgradeWeapon(type))
        return {};
    const Pieces& before = GetPieces(weapon, *settings, level - 1);
    const Pieces& now = GetPieces(weapon, *settings, level);
    if (Count(now) != Count(before))
        return {.pieces = Count(now) > Count(before) ? Count(now) : 0};
    std::set<int> percents;
    for (const WeaponSpawnObjects& piece : now)
        percents.insert(GetPercent(*piece.spawnWeapon, level));
    if (now.empty())
        percents.insert(GetPercent(weapon, level));
    return {.percent = percents.size() == 1 ? *percents.begin() : 0};
}

}
