/*
 * Adds stars to a weapon card: they show only for an available weapon, and their colours tell its
 * level.
 */
#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"

#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(ArsenaMatrixlWeaponCell)

void ArsenaMatrixlWeaponCell::OnCreate() {
    for (const auto& star : stars)
        star->GetTransform().SetScale(Vec3::From(starsScale, 1));
}

// Shows a weapon on the card. If the card was visible before, it stays visible.
void ArsenaMatrixlWeaponCell::Initialize(const GUIWeapon& weapon, bool isAvailable, const Place& place) {
    // Read before the base class sets up the card again, as that may reset the tween.
    const bool isSeen = tweenMainScale->IsEndStateSet();
    MatrixWeaponCell::Initialize(weapon, isAvailable, place);
    if (isSeen)
        ShowCell();
    const int level = ProgressManager::Instance().GetWeaponLevel(weapon.type);
    // At level 2, the stars 0 and 1 get the unlocked colour.
    for (int i = 0; i < std::ssize(stars); ++i) {
        stars[std::size_t(i)]->GetOwner().SetActive(isAvailable);
        stars[std::size_t(i)]->color = i < level ? starColorUnlocked : starColorLocked;
    }
}

}
