#pragma once

#include "battle/ShortWeaponInfo.h"
#include "ui/tutorial/firstmatch/FirstMatchPart.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// The player opens the weapon bar and has to choose a certain weapon.
class WeaponChose : public FirstMatchPart {
    FIELDS(WeaponChose, FirstMatchPart, requiredWeaponType, weaponInfos)

public:
    WeaponChose() { tutorialPart = FirstMatchTutorialPart::WeaponChose; }

    WeaponType requiredWeaponType{};
    std::vector<ShortWeaponInfo> weaponInfos;

private:
    Task<> Play() override;
};

}
