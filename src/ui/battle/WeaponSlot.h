#pragma once

#include "battle/weapons/base/WeaponType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class WeaponBarInfo;

/// One weapon of the bar: its picture, its name, its level and how many shots there are.
class WeaponSlot : public Component {
    FIELDS(WeaponSlot, Component, tile, icon, nameLabel, shootsCount, shootsCountLabel, newWeaponNotification,
           levels)

public:
    Ref<Sprite> tile;
    Ref<Sprite> icon;
    Ref<Text> nameLabel;
    Ref<SceneObject> shootsCount;
    Ref<Text> shootsCountLabel;
    Ref<SceneObject> newWeaponNotification;
    std::vector<Ref<Sprite>> levels;

    void Init(const WeaponBarInfo& weapon, const Tank& tank);

    /// The drawing of its tile shows how rare a weapon is.
    static std::string GetTile(WeaponType type);

    void OnEnable() override;
    void OnDisable() override;

private:
    void Click();

    WeaponType _weaponType = WeaponType::None;
};

}
