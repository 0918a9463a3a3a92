#pragma once

#include "legacy/toolkit/SpriteScrollView.h"
#include "ui/legacy/widgets/weapons/WeaponCell.h"

namespace GameFlow {

/// A list of weapons, one below the other. Its content has a Column.
class WeaponScroll : public SpriteScrollView {
    FIELDS(WeaponScroll, SpriteScrollView, swipeThresholdDistance)

public:
    using Callback = std::function<void(WeaponCell&)>;

    /// If a finger moves farther than this many units, it doesn't press a weapon any more.
    float swipeThresholdDistance = 24;

    void InitializeWeapons(const Callback& callback, const WeaponCell& cellTemplate,
                           const std::vector<const WeaponGeneral*>& weapons);
    void Add(const Callback& callback, const WeaponCell& cellTemplate, const WeaponGeneral& weapon);
    void Pop(WeaponCell& cell);
    void Clear();

    const std::vector<Ref<WeaponCell>>& WeaponCells() const { return _weaponCells; }

protected:
    float SwipeThreshold() const override { return swipeThresholdDistance; }

private:
    void UpdateIndexes();

    std::vector<Ref<WeaponCell>> _weaponCells;
};

}
