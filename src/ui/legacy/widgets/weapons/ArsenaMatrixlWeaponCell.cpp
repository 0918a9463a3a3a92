#include "ui/legacy/widgets/weapons/ArsenaMatrixlWeaponCell.h"

#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

COMPONENT(ArsenaMatrixlWeaponCell)

void ArsenaMatrixlWeaponCell::OnCreate() {
    for (const auto& star : stars)
        star->GetTransform().SetScale(Vec3::From(starsScale, 1));
}

void ArsenaMatrixlWeaponCell::Initialize(const GUIWeapon& weapon, bool isAvailable, int indexX, int indexY) {
    const bool isSeen = tweenMainScale->IsEndStateSet();
    MatrixWeaponCell::Initialize(weapon.GetWeaponIconName(), weapon.type, weapon.GetWeaponNameLocalization());
    if (isSeen)
        ShowCell();
    _weaponType = weapon.type;
    _indexX = indexX;
    _indexY = indexY;
    normalSprite->isGrey = iconSprite->isGrey = !isAvailable;
    const int level = ProgressManager::Instance().GetWeaponLevel(weapon.type);
    for (int i = 0; i < std::ssize(stars); ++i) {
        stars[std::size_t(i)]->GetOwner().SetActive(isAvailable);
        stars[std::size_t(i)]->color = i < level ? starColorUnlocked : starColorLocked;
    }
}

void ArsenaMatrixlWeaponCell::Show() {
    tweenMainScale->Restart();
}

void ArsenaMatrixlWeaponCell::Hide(bool immediately) {
    if (immediately)
        tweenMainScale->SetBeginStateImmediately();
    else
        tweenMainScale->SetBeginState();
}

void ArsenaMatrixlWeaponCell::Wave(bool isCentral, Vec2 shift) {
    ShowCell();
    const float distance = shift.GetLength();
    if (distance > WAVE_MAX_INDEX || (distance < 0.00001f && !isCentral))
        return;
    const float strength = 1 - distance / WAVE_MAX_INDEX;
    if (!isCentral) {
        tweenWavePosition->endPosition =
            Vec3::From(shift * (wavePositionCoefficient * strength / distance), 0);
        tweenWavePosition->Restart();
    }
    const float scale = isCentral ? 1 : 1 + 0.5f * strength;
    tweenFinalBounce->beginScale = {scale, scale};
    PlayFinalBounce();
}

}
