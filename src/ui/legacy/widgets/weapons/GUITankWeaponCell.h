/*
 * Declares a cell that shows a weapon and how many cards it has towards its next level. Initialize
 * must come first, since it sets the begin states that ShowCell plays from and the counts that
 * UpdateProgressBar adds to.
 */
#pragma once

#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

struct GUIWeapon;
class SpriteProgressBar;

/// A weapon that gets cards. Its progress bar turns green when there are enough of them for the next level.
class GUITankWeaponCell : public Component {
    FIELDS(GUITankWeaponCell, Component, weaponIcon, weaponProgressBarRoot, weaponProgressBarGreen,
           weaponProgressBarBlue, weaponProgressBars, weaponProgressTexts, openWeaponEffect, idleWeaponEffect,
           tweenMainPosition, tweenMainRotation, tweenMainScale, tweenMainColor, tweenIconScale,
           tweenProgressBarPosition, tweenProgressBarScale, tweenProgressBarBlueScale,
           tweenProgressBarGreenScale, tweenBarGreenArrowScale, progressBarDefaultPosition)

public:
    Ref<Sprite> weaponIcon;
    Ref<SceneObject> weaponProgressBarRoot;
    Ref<SceneObject> weaponProgressBarGreen;
    Ref<SceneObject> weaponProgressBarBlue;
    // Each of these bars gets the same fill, and each of the texts the same numbers.
    std::vector<Ref<SpriteProgressBar>> weaponProgressBars;
    std::vector<Ref<Text>> weaponProgressTexts;
    Template<SceneObject> openWeaponEffect;
    Template<SceneObject> idleWeaponEffect;

    Ref<TweenPosition> tweenMainPosition;
    Ref<TweenRotation> tweenMainRotation;
    Ref<TweenScale> tweenMainScale;
    Ref<TweenColor> tweenMainColor;
    Ref<TweenScale> tweenIconScale;
    Ref<TweenPosition> tweenProgressBarPosition;
    Ref<TweenScale> tweenProgressBarScale;
    Ref<TweenScale> tweenProgressBarBlueScale;
    Ref<TweenScale> tweenProgressBarGreenScale;
    Ref<TweenScale> tweenBarGreenArrowScale;
    // Where the progress bar ends up in ShowCell; it starts from zero.
    Vec3 progressBarDefaultPosition;

    // If isRewardWeapon is false, the progress bar is hidden and its counts are not read.
    void Initialize(const GUIWeapon& weapon, const Vec3& startPosition, bool isRewardWeapon);
    void ShowCell(float duration);

    /// Adds cards, and returns whether there are enough of them for the next level.
    bool UpdateProgressBar(int addedCards);
    // Doesn't check the count itself, so call it once UpdateProgressBar has returned true.
    void ShowGreenBar(float duration);
    void PlayIdleEffect();

private:
    // Stays 0 until Initialize finds a reward weapon below its highest level.
    int _needCardsCount = 0;
    // May exceed _needCardsCount, as only the fill of the bars is limited.
    int _currentCardsCount = 0;
};

}
