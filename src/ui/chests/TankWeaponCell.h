#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

struct GUIWeapon;

/// A weapon of the tank that gets cards. If they are for this one, a bar fills up to its next level.
class TankWeaponCell : public Component {
    FIELDS(TankWeaponCell, Component, tile, weaponIcon, lightImage, weaponProgressBarRoot, weaponProgressBar,
           weaponProgressText, filledArrow, openWeaponEffect, idleWeaponEffect, tweenMainScale)

public:
    Ref<Sprite> tile;
    Ref<Sprite> weaponIcon;
    Ref<SceneObject> lightImage;  ///< The ring of the one that is meant.
    Ref<SceneObject> weaponProgressBarRoot;
    Ref<Sprite> weaponProgressBar;
    Ref<Text> weaponProgressText;
    Ref<SceneObject> filledArrow;          ///< It can be upgraded.
    Ref<ParticleEffect> openWeaponEffect;  ///< When the bar is full,
    Ref<ParticleEffect> idleWeaponEffect;  ///< and for each card.
    Ref<FromToScaleAnimation> tweenMainScale;

    void Initialize(const GUIWeapon& weapon, bool isRewardWeapon, int cards);
    void ShowCell() { tweenMainScale->PlayAnimationAsync(); }
    void HideCell() { tweenMainScale->SetBeginStateImmediately(); }

    /// So many cards more. True when there are enough for the next level.
    bool UpdateProgressBar(int addCards);
    void UpdateProgressBarText(int currentCard, int needCards);
    void ChangeProgressBarColor(bool filled);

    void PlayIdleEffect();  ///< A card has come.
    void ShowGreenBar();    ///< That was enough of them.

private:
    int _needCardsCount = 0;
    int _currentCardsCount = 0;
};

}
