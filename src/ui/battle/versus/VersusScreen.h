#pragma once

#include "engine/core/Enum.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/windows/UiGeneralWidget.h"

namespace GameFlow {

DECLARE_ENUM(GameState)
class GUILayoutCell;
class MatrixWeaponCell;
class Tank;
class WeaponBarInfo;

/// The introduction before a match. Starts the match afterwards. If isEnableFlyWeaponCardsOnStartMatch in
/// InGameAbTestData is true, cards show the weapons of the match, and later fly into the tanks.
class VersusScreen : public UiGeneralWidget {
    FIELDS(VersusScreen, UiGeneralWidget, delayBeforeGame, weaponCellTemplate, weaponSelectTransformPlayer1,
           weaponSelectTransformPlayer2, flexSpacesCell, weaponCells, topOffsetByName,
           weapons1FinishTransform, weapons2FinishTransform, selectedWeaponEffect, weaponSelectScale,
           delayBeforeFinishMoving, delayForNextMove, tweenBack, tweenNamePlayer1Scale, tweenNamePlayer2Scale,
           weaponNamePlayer1Text, weaponNamePlayer2Text, nameTextScaleCurve, nameTweenScaleDuration)

public:
    float delayBeforeGame = 0.6;  ///< Seconds until the match begins, if no cards are shown.

    // Slots for the player's cards, and below them for a second player on the device. Empty slots are hidden.
    Template<MatrixWeaponCell> weaponCellTemplate;
    std::vector<Ref<SceneObject>> weaponSelectTransformPlayer1;
    std::vector<Ref<SceneObject>> weaponSelectTransformPlayer2;
    float weaponSelectScale = 1;
    Template<SceneObject> selectedWeaponEffect;  ///< Appears in a slot when a card lands there.

    // Cells of the layout that make room for the second player's row of cards.
    std::vector<Ref<GUILayoutCell>> flexSpacesCell;
    std::vector<Ref<GUILayoutCell>> weaponCells;
    Ref<GUILayoutCell> topOffsetByName;

    // Positions from which the cards fly to the left and to the right tank.
    Ref<SceneObject> weapons1FinishTransform;
    Ref<SceneObject> weapons2FinishTransform;

    float delayBeforeFinishMoving = 0.5;  ///< Seconds for which all cards are shown.
    float delayForNextMove = 0.2;         ///< Seconds between the flights of two cards.

    Ref<TweenColor> tweenBack;  ///< Darkens the battle behind the cards.

    // The name of the weapon whose card has just arrived, or with two players the players' names.
    Ref<TweenScale> tweenNamePlayer1Scale;
    Ref<TweenScale> tweenNamePlayer2Scale;
    Ref<Text> weaponNamePlayer1Text;
    Ref<Text> weaponNamePlayer2Text;
    Curve nameTextScaleCurve = StraightCurve;
    float nameTweenScaleDuration = 0.2;

    void Show() override;
    void Hide() override;

    /// Lets all cards of the first player bounce once more, each with its name. Not called.
    Task<> MakeBouncesWithText();
    void HideName1() { HideName(*tweenNamePlayer1Scale); }
    void HideName2() { HideName(*tweenNamePlayer2Scale); }

    void OnEnable() override;
    void OnDisable() override;

private:
    using Cards = std::vector<Ref<MatrixWeaponCell>>;

    Task<> ShowCards();
    Cards GeneratedWeaponCell(const std::vector<WeaponBarInfo>& weapons,
                              const std::vector<Ref<SceneObject>>& slots, float entry);
    void PrepareRows();
    void PrepareNames();
    Task<> GenerateWeaponsForPlayer();
    void StartTransformForCell(MatrixWeaponCell& card, SceneObject& slot);
    void TransformCell(MatrixWeaponCell& card);
    static void HideName(TweenScale& name);
    Task<> EndWeaponsTransform(bool isRightTank);
    static void BeginMatch();

    void GameManager_OnGameStateChanged(GameState, GameState) { Hide(); }
    void Level_OnRightShow();
    void Level_OnLeftShow();

    bool _isTwoRows = false;
    Cards _generatedPlayer1Weapon;
    Cards _generatedPlayer2Weapon;
};

}
