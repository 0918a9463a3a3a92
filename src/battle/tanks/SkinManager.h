#pragma once

#include "engine/core/Enum.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)
class Tank;
class WeaponGeneral;

/// Another look for a tank of this type.
struct TankSkinData {
    FIELDS(TankSkinData, void, tankType, tankSkinTemplate)

    TankType tankType{};
    Template<Tank> tankSkinTemplate;
};

/// The skins of tanks and weapons. The game has no skins yet.
class SkinManager : public SingletonComponent<SkinManager> {
    FIELDS(SkinManager, SingletonComponent<SkinManager>, tankSkinData, weaponsTemplates)

public:
    std::vector<TankSkinData> tankSkinData;
    std::vector<Template<WeaponGeneral>> weaponsTemplates;

    // Throw an exception if there is no skin of this type.
    const Tank& TankByType(TankType type) const;
    const WeaponGeneral& WeaponByType(WeaponType type) const;
};

}
