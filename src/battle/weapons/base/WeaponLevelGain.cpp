/*
 * Works out what a level adds by reading templates at that level and at the one below. Find first
 * asks FindNumber for one clear figure, a new count of pieces or a percentage, then sums both
 * levels into a Volley each and compares the sums for the flags. The flags are set even if a
 * number was found. Both paths take their pieces from GetPieces, so they agree on when the
 * Emission stands in for the level's own pieces.
 */
#include "battle/weapons/base/WeaponLevelGain.h"

#include "battle/weapons/base/EffectOnTerrainUpgradeSettings.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/base/WeaponLevelUpgradeManager.h"
#include "battle/weapons/base/WeaponLevelUpgradeSettings.h"
#include "battle/weapons/kinds/strikes/Mark.h"
#include "progress/CharacterManager.h"

#include "battle/weapons/kinds/underground/CrystalShot.h"
#include "battle/weapons/kinds/underground/Equalizer.h"
#include <cmath>
#include <set>

namespace GameFlow {

namespace {

using Pieces = std::vector<WeaponSpawnObjects>;

// Returns a reference, so the empty case needs a static vector that outlives the call. Pieces from
// the settings win, and null settings or an empty list fall back to the Emission.
const Pieces& GetPieces(const WeaponGeneral& weapon, const WeaponLevelUpgradeSettings* settings, int level) {
    static const Pieces None;
    const Pieces& pieces = settings ? settings->GetSpawnObjects(level) : None;
    const Emission* emission = weapon.GetOwner().Find<Emission>();
    return !pieces.empty() ? pieces : emission ? emission->emittedObjectsTemplates : None;
}

int Count(const Pieces& pieces) {
    int count = 0;
    for (const WeaponSpawnObjects& piece : pieces)
        count += piece.spawnWeaponCount;
    return count;
}

/// In health points. Damage is rounded to whole points, so a percentage would be wrong for weaker hits.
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
    // Multipliers of 1.2 and 1.5 give 1.5 / 1.2 - 1 = 0.25, so 25. The gain is relative to the
    // level below, not to level 1.
    return strength < WeakHit || now <= before ? 0 : int(std::round((now / before - 1) * 100));
}

/// The sum of all that a weapon fires in one shot.
struct Volley {
    int pieces = 0;
    float damage = 0;
    int rounds = 0;  ///< Rounds for which fire, ice and the like lie on the ground.
};

// Descends recursively to the last pieces, with count as the number of copies of this weapon in
// the volley: 3 pieces that each split into 4 reach the bottom with a count of 12. A weapon that
// splits adds only its rounds, since its pieces bring the damage.
void Add(Volley& volley, const WeaponGeneral& weapon, int level, int count) {
    const auto* settings = weapon.GetOwner().Find<WeaponLevelUpgradeSettings>();
    const auto* effect = weapon.GetOwner().Find<WeaponEffect>();
    if (const auto* ground = effect && effect->weaponOnTerrainTemplate
                                 ? effect->weaponOnTerrainTemplate->Find<EffectOnTerrainUpgradeSettings>()
                                 : nullptr)
        volley.rounds +=
            count * ground->effectOnTerrainLevelSettings.at(std::size_t(level - 1)).roundSettings.roundCount;
    // A piece may have fewer levels than the weapon that fires it. Beyond its last level it counts
    // with the pieces of its Emission and a multiplier of 1.
    const bool hasLevel = settings && level <= settings->GetLevelCount();
    const Pieces& pieces = GetPieces(weapon, hasLevel ? settings : nullptr, level);
    for (const WeaponSpawnObjects& piece : pieces)
        Add(volley, *piece.spawnWeapon, level, count * piece.spawnWeaponCount);
    if (!pieces.empty())
        return;
    if (const auto* mark = dynamic_cast<const Mark*>(&weapon); mark && mark->fallWeaponTemplate)
        return Add(volley, *mark->fallWeaponTemplate, level, count * mark->fallItemCount);
    if (const auto* row = dynamic_cast<const CrystalShot*>(&weapon)) {
        for (const Template<CrystalShotEmpty>& crystal : row->crystalShotComponents)
            Add(volley, *crystal, level, count);
        return;
    }
    if (const auto* row = dynamic_cast<const Equalizer*>(&weapon))
        return Add(volley, *row->equalizerEmptyTemplate, level, count * int(row->equalizerComponents.size()));
    volley.pieces += count;
    const SceneObject* laid = effect ? effect->weaponOnTerrainTemplate.Get() : nullptr;
    if (laid && laid->Find<Mine>())
        volley.damage += float(count) * laid->Find<WeaponDamage>()->damageInfo.explosionDamage;
    if (const auto* damage = weapon.GetOwner().Find<WeaponDamage>())
        volley.damage += float(count) *
                         std::max(damage->damageInfo.hitDamage, damage->damageInfo.explosionDamage) *
                         (hasLevel ? settings->GetSettings(level).damageMultiplier : 1);
}

Volley GetVolley(const WeaponGeneral& weapon, int level) {
    Volley volley;
    Add(volley, weapon, level, 1);
    return volley;
}

/// Returns the improvement if a single number describes it.
WeaponLevelGain FindNumber(const WeaponGeneral& weapon, int level) {
    const auto* settings = weapon.GetOwner().Find<WeaponLevelUpgradeSettings>();
    if (!settings || level > settings->GetLevelCount() ||
        WeaponLevelUpgradeManager::IsUniqueLevelUpgradeWeapon(weapon.weaponType))
        return {};
    const Pieces& before = GetPieces(weapon, settings, level - 1);
    const Pieces& now = GetPieces(weapon, settings, level);
    // Counts of 3 and 5 give pieces = 5. Counts of 5 and 3 give neither number, and the flags must
    // tell the rest.
    if (Count(now) != Count(before))
        return {.pieces = Count(now) > Count(before) ? Count(now) : 0};
    // A set drops equal values: pieces that gain 20 and 20 percent give 20, while 20 and 0 leave
    // two values and so no single number.
    std::set<int> percents;
    for (const WeaponSpawnObjects& piece : now)
        percents.insert(GetPercent(*piece.spawnWeapon, level));
    if (now.empty())
        percents.insert(GetPercent(weapon, level));
    return {.percent = percents.size() == 1 ? *percents.begin() : 0};
}

}

WeaponLevelGain WeaponLevelGain::Find(WeaponType type, int level) {
    if (level < 2)
        return {};
    const WeaponGeneral& weapon = *CharacterManager::Instance().WeaponByType(type);
    WeaponLevelGain gain = FindNumber(weapon, level);
    const Volley before = GetVolley(weapon, level - 1);
    const Volley now = GetVolley(weapon, level);
    gain.hasMorePieces = now.pieces > before.pieces;
    // Gains below 2 percent don't count: from 100, a sum of 101 is not more damage, but 103 is.
    gain.hasMoreDamage = now.damage > before.damage * 1.02f;
    // Rounds are summed over the copies, so more pieces would raise the sum without any patch
    // lying longer. Hence the test for equal pieces.
    gain.staysLonger = now.pieces == before.pieces && now.rounds > before.rounds;
    return gain;
}

}
