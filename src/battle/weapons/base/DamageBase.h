#pragma once

#include "battle/weapons/base/DamageInfo.h"

#include <optional>

namespace GameFlow {

/// The damage of a weapon, a mine or a patch. Templates contain small numbers, which this class converts to
/// health points.
class DamageBase : public Component {
    FIELDS(DamageBase, Component, damageInfo)

public:
    static constexpr float SCALE = 10;  ///< A damage of 1 in a template stands for this many health points.
    /// Despite its name, a factor for the force with which explosions push stones.
    static constexpr float DAMAGE_SCALE = 3'000'000;
    /// Factor for the force with which explosions throw tanks.
    static constexpr float TANK_FLY_SCALE = 10'000;

    DamageInfo damageInfo;

    /// The current damage. The weapon's level or its flight may have changed it.
    DamageInfo GetDamageInfo() const { return _damageInfo.value_or(GetStartDamageInfo()); }
    void SetDamageInfo(const DamageInfo& info);

    /// The damage in the template, in health points.
    DamageInfo GetStartDamageInfo() const;

    /// Multiplies the template's damage, so that repeated calls don't add up. 0 changes nothing.
    void SetMultiplier(float multiplier);

    virtual void Explode(bool /*isWithShake*/ = true, bool /*isWithTaptic*/ = true) {}

private:
    std::optional<DamageInfo> _damageInfo;
};

}
