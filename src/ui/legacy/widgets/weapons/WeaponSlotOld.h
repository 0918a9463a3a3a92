#pragma once

#include "ui/battle/WeaponSlot.h"

namespace GameFlow {

class GUIControl;

/// A weapon in the weapon bar of the older battle screen. Appears with an animation.
class WeaponSlotOld : public WeaponSlot {
    FIELDS(WeaponSlotOld, WeaponSlot, showingControl)

public:
    inline static Event<WeaponType> OnWeaponSlotClick;

    static constexpr const char* SHOOTS_COUNT_PREFIX = "X";

    Ref<GUIControl> showingControl;

    void Init(WeaponType type, int availableShootsCount, int levelWeapon) override;
    void ShowAfter(float delay);

    void OnEnable() override;

private:
    void Tell(Button&);
};

}
