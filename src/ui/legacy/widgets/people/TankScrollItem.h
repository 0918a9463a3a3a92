#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUIControl;
class TweenColor;
class TweenScale;

/// A tank in the row of SelectTankScreen. It fades towards the ends of the row.
class TankScrollItem : public Component {
    FIELDS(TankScrollItem, Component, tankSpriteUnlocked, circle, background, control, scaleControl,
           upgradeTankControl, cellScale, tweenIconColor, firstPlayer, secondPlayer, bothPlayers, objectScale,
           firstPlayerTournamentObject, secondPlayerTournamentObject, firstPlayerTournament,
           secondPlayerTournament, firstPlayerTournamentLabel, secondPlayerTournamentLabel, usedLabel,
           disabledColor)

public:
    Ref<Sprite> tankSpriteUnlocked;  ///< The picture of the tank, also while the tank is locked.
    Ref<Sprite> circle;              ///< The circle around the tank in the middle of the row.
    Ref<Sprite> background;
    Ref<GUIControl> control;
    Ref<GUIControl> scaleControl;
    Ref<GUIControl> upgradeTankControl;
    Ref<TweenScale> cellScale;
    Ref<TweenColor> tweenIconColor;

    // The marks of the players who have chosen this tank.
    Ref<Sprite> firstPlayer;
    Ref<Sprite> secondPlayer;
    Ref<Sprite> bothPlayers;
    Vec2 objectScale = {1, 1};

    // The marks of the two tanks chosen for a tournament.
    Ref<SceneObject> firstPlayerTournamentObject;
    Ref<SceneObject> secondPlayerTournamentObject;
    Ref<Sprite> firstPlayerTournament;
    Ref<Sprite> secondPlayerTournament;
    Ref<Text> firstPlayerTournamentLabel;
    Ref<Text> secondPlayerTournamentLabel;
    Ref<Text> usedLabel;

    Color disabledColor = {255, 255, 255, 128};  ///< Colour of a tank that the player doesn't have.

    bool IsFirstPlayerChoosed = false;
    bool IsChoosedTournament = false;
    bool IsBought = true;
    float AlphaOffset = 0;

    void Initialize();
    void ShowIcon(bool isBought);

    /// Sets how opaque the tank is, up to 1. Below 0 the tank is invisible.
    void SetAlpha(float alpha);
    void SetScale(float scale);
    void SetCircleScale(float scale);
    void SetFirstPlayerDefaultScale();

    void Show();
    void Hide();
    void ShowUpgradeCotrlol();
    void HideUpgradeControlImmediately();

private:
    static Color GetElementColorWithDifferAlpha(const Drawable& element, float alpha);
};

}
