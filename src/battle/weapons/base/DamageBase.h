#pragma once

#include "battle/weapons/base/DamageInfo.h"

#include <optional>

namespace GameFlow {

/// Holds what a weapon, a mine or burning ground does to those it reaches. The template says it in small
/// numbers; everybody else gets health points.
class DamageBase : public Component {
    FIELDS(DamageBase, Component, damageInfo)

public:
    static constexpr float SCALE = 10;                ///< Health points for 1 in a template.
    static constexpr float DAMAGE_SCALE = 3'000'000;  ///< For the force that pushes stones,
    static constexpr float TANK_FLY_SCALE = 10'000;   ///< and the one that throws tanks.

    DamageInfo damageInfo;

    /// The record as it is now: the weapon's level, or what happened on its way, have changed it.
    DamageInfo GetDamageInfo() const { return _damageInfo.value_or(GetStartDamageInfo()); }
    void SetDamageInfo(const DamageInfo& info);

    /// The record as its template has it.
    DamageInfo GetStartDamageInfo() const;

    /// Hurts so many times as much as its template says. 0 leaves it as it is.
    void SetMultiplier(float multiplier);

    virtual void Explode(bool /*isWithShake*/ = true, bool /*isWithTaptic*/ = true) {}

private:
    std::optional<DamageInfo> _damageInfo;
};

}
