#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// Another look for a tank.
struct TankSkinData {
    FIELDS(TankSkinData, void, tankType, tankSkinTemplate)

    TankType tankType{};
    Template<Tank> tankSkinTemplate;
};

/// Tanks and weapons in fancy dress. There are none yet.
class SkinManager : public SingletonComponent<SkinManager> {
    FIELDS(SkinManager, SingletonComponent<SkinManager>, tankSkinData, weaponsTemplates)

public:
    std::vector<TankSkinData> tankSkinData;
    std::vector<Template<WeaponGeneral>> weaponsTemplates;

    // They throw if there is none of that type.
    const Tank& TankByType(TankType type) const;
    const WeaponGeneral& WeaponByType(WeaponType type) const;
};

}
