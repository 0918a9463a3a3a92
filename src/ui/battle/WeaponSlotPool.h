#pragma once

#include "foundation/pool/SingleTemplatePool.h"
#include "ui/battle/WeaponSlot.h"

namespace GameFlow {

/// Creates and reuses the slots of the weapon bar.
class WeaponSlotPool : public SingleTemplatePool<WeaponSlot> {
    FIELDS(WeaponSlotPool, Component, parent, templateObject)

public:
    void HideAll() const;
};

}
