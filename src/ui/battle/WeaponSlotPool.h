#pragma once

#include "foundation/pool/SingleTemplatePool.h"
#include "ui/battle/WeaponSlot.h"

namespace GameFlow {

/// The cells of the weapon bar.
class WeaponSlotPool : public SingleTemplatePool<WeaponSlot> {
    FIELDS(WeaponSlotPool, Component, parent, templateObject)

public:
    void HideAll() const;
};

}
