#pragma once

#include "battle/ShortWeaponInfo.h"
#include "ui/tutorial/firstmatch/LessonPart.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// The player looks for another weapon, and takes the wanted one: the second in the bar.
class WeaponChose : public LessonPart {
    FIELDS(WeaponChose, LessonPart, requiredWeaponType, weaponInfos)

public:
    WeaponChose() { tutorialPart = FirstMatchTutorialPart::WeaponChose; }

    WeaponType requiredWeaponType{};
    std::vector<ShortWeaponInfo> weaponInfos;

private:
    Task<> Play() override;
};

}
