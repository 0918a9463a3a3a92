#pragma once

#include "battle/weapons/base/DamageInfo.h"

#include <optional>

namespace GameFlow {

/// The damage that a weapon, a mine or burning ground deals. Templates contain small numbers, which this
/// class converts to health points.
class DamageBase : public Component {
    FIELDS(DamageBase, Component, damageInfo)

public:
    static constexpr float SCALE = 10;  ///< A damage of 1 in a template stands for this many health points.
    /// Converts the force with which an explosion pushes stones, which is a small number in templates.
    static constexpr float DAMAGE_SCALE = 3'000'000;
    /// Factor for the force with which explosions throw tanks.
    static constexpr float TANK_FLY_SCALE = 10'000;

    DamageInfo damageInfo;

    /// Returns the current damage, which may differ from the template's because of the weapon's level or its
    /// flight.
    DamageInfo GetDamageInfo() const { return _damageInfo.value_or(GetStartDamageInfo()); }
    void SetDamageInfo(const DamageInfo& info);

    /// Returns the damage of the template, in health points.
    DamageInfo GetStartDamageInfo() const;

    /// Sets the damage to a multiple of the template's damage. A multiplier of 0 changes nothing.
    void SetMultiplier(float multiplier);

    virtual void Explode(bool /*isWithShake*/ = true, bool /*isWithTaptic*/ = true) {}

private:
    std::optional<DamageInfo> _damageInfo;
};

}
