#pragma once

#include "foundation/windows/animations/FromToScaleAnimation.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

struct GUIWeapon;

/// A weapon of the tank in GetWeaponPopup. If the new cards belong to this weapon, a bar shows how many cards
/// it has for its next level.
class TankWeaponCell : public Component {
    FIELDS(TankWeaponCell, Component, tile, weaponIcon, lightImage, weaponProgressBarRoot, weaponProgressBar,
           weaponProgressText, filledArrow, openWeaponEffect, idleWeaponEffect, tweenMainScale)

public:
    Ref<Sprite> tile;
    Ref<Sprite> weaponIcon;
    Ref<SceneObject> lightImage;  ///< A ring around the weapon that gets the cards.
    Ref<SceneObject> weaponProgressBarRoot;
    Ref<Sprite> weaponProgressBar;
    Ref<Text> weaponProgressText;
    Ref<SceneObject> filledArrow;          ///< Visible if there are enough cards.
    Ref<ParticleEffect> openWeaponEffect;  ///< Plays when the bar is full.
    Ref<ParticleEffect> idleWeaponEffect;  ///< Plays when a card arrives.
    Ref<FromToScaleAnimation> tweenMainScale;

    void Initialize(const GUIWeapon& weapon, bool isRewardWeapon, int cards);
    void ShowCell() { tweenMainScale->PlayAnimationAsync(); }
    void HideCell() { tweenMainScale->SetBeginStateImmediately(); }

    bool UpdateProgressBar(int addCards);  ///< Returns whether there are enough cards for the next level.
    void UpdateProgressBarText(int currentCard, int needCards);
    void ChangeProgressBarColor(bool filled);

    void PlayIdleEffect();
    void ShowGreenBar();  ///< Called when the bar is full.

private:
    int _needCardsCount = 0;
    int _currentCardsCount = 0;
};

}
