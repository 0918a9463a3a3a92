#pragma once

#include "battle/BonusType.h"
#include "battle/weapons/base/WeaponType.h"
#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace GameFlow {

/// A crate that hangs on a parachute, lands, and gives weapons to the tank that touches it. A blast breaks
/// it.
class BonusBox : public Component {
    FIELDS(BonusBox, Component, fallingSpeed, parachuteObject, getUpEffectTemplate,
           destructibleEffectTemplate, explosionRadius)

public:
    /// The driver of the tank, what it gets, and out of which kind of crate.
    inline static Event<const std::string&, const std::vector<WeaponBarInfo>&, BonusType> OnBonusReceived;

    float fallingSpeed = 0;
    Ref<SceneObject> parachuteObject;
    Template<SceneObject> getUpEffectTemplate;
    Template<SceneObject> destructibleEffectTemplate;
    float explosionRadius = 0;  ///< A blast whose centre is nearer breaks the crate.

    int ID = 0;  ///< The same on both devices of an online match.
    BonusType bonusType = BonusType::Weapon;
    std::string OwnerID;  ///< The only one who gets what is in a WeaponRegular crate.
    WeaponType RewardWeaponType = WeaponType::None;  ///< In the story.
    int RewardWeaponLevel = 1;

    void ExplodeBonusBox();
};

}
