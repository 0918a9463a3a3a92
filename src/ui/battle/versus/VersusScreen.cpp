/*
 * Introduces the weapons before a match and then starts it. If the cards are to be seen, ShowCards
 * creates them and GenerateWeaponsForPlayer flies them into their slots and off the screen. The
 * cards stay in two lists, from which EndWeaponsTransform later takes them into the tanks when the
 * level announces each team. The left team's turn ends with BeginMatch. Without cards, Show only
 * waits and calls BeginMatch itself. Touches are blocked from ShowCards until the window is hidden
 * or disabled.
 */
#include "ui/battle/versus/VersusScreen.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/LocalizationManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/VibrationManager.h"
#include "ui/battle/versus/MatrixWeaponCell.h"

namespace GameFlow {

COMPONENT(VersusScreen)

namespace {

// Times of the introduction, in seconds
constexpr double DELAY_BEFORE_CHOOSING = 0.5;
constexpr float FADE_BACK_DURATION = 1.5f;

}

void VersusScreen::OnEnable() {
    Listen(Level::OnRightTeamShow, &VersusScreen::Level_OnRightShow);
    Listen(Level::OnLeftTeamShow, &VersusScreen::Level_OnLeftShow);
    Listen(GameManager::OnGameStateChanged, &VersusScreen::GameManager_OnGameStateChanged);
}

void VersusScreen::OnDisable() {
    // Lifts the block on touches also when the window is disabled without a call of Hide.
    GUIManager::InputEnable(*this);
}

void VersusScreen::Show() {
    UiGeneralWidget::Show();
    if (LevelManager::Instance().ShouldViewWeaponIconSequence())
        Run(ShowCards());
    else
        // The match begins even if this window has been closed meanwhile.
        After(delayBeforeGame, &BeginMatch);
}

// Enables touches again, which ShowCards has blocked.
void VersusScreen::Hide() {
    GUIManager::InputEnable(*this);
    UiGeneralWidget::Hide();
}

void VersusScreen::BeginMatch() {
    GameManager& game = GameManager::Instance();
    // Acts only while the introduction is on, so a late or repeated call can't push the game out
    // of a later state.
    if (game.GetCurrentGameState() == GameState::Versus)
        game.SetCurrentGameState(GameState::Game);
}

Task<> VersusScreen::ShowCards() {
    const LevelManager& session = LevelManager::Instance();
    // Must be set before the calls below, because the layout, the names and the landing of the
    // cards depend on it.
    _isTwoRows = session.currentLevelType == LevelType::OneVsOneLevel;
    PrepareRows();
    // Distance of a new card from its slot. The second row gets the negative value and so comes
    // from the other side.
    constexpr float Entry = 500;
    _generatedPlayer1Weapon =
        GeneratedWeaponCell(session.currentSessionWeaponLeftPlayer, weaponSelectTransformPlayer1, Entry);
    if (_isTwoRows)
        _generatedPlayer2Weapon = GeneratedWeaponCell(session.currentSessionWeaponRightPlayer,
                                                      weaponSelectTransformPlayer2, -Entry);
    GUIManager::InputDisable(*this);
    // The duration matters only for the way back at the end of GenerateWeaponsForPlayer, since the
    // end state is set at once here.
    tweenBack->duration = FADE_BACK_DURATION;
    tweenBack->SetEndStateImmediately();
    co_await Seconds(0.1);
    PrepareNames();
    co_await Seconds(DELAY_BEFORE_CHOOSING);
    if (session.currentLevelType == LevelType::LevelTutorial)  // In the tutorial match, no cards fly in.
        co_return BeginMatch();
    co_await GenerateWeaponsForPlayer();
}

void VersusScreen::PrepareRows() {
    for (const auto& cell : flexSpacesCell)
        cell->SetSizeValue(_isTwoRows ? 0.5f : 0);
    for (const auto& cell : weaponCells)
        cell->SetSizeValue(_isTwoRows ? 100 : 0);
    topOffsetByName->SetSizeValue(topOffsetByName->GetSizeValue() * (_isTwoRows ? 1 : 4));
}

VersusScreen::Cards VersusScreen::GeneratedWeaponCell(const std::vector<WeaponBarInfo>& weapons,
                                                      const std::vector<Ref<SceneObject>>& slots,
                                                      float entry) {
    Cards cards;
    for (const WeaponBarInfo& info : weapons) {
        const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(info.type);
        if (!weapon)
            CustomDebug::LogWarning("Not found item with type " + std::string(NameOf(info.type)));
        // Unknown weapons leave no gap, because the next slot follows from the number of cards
        // made so far. If the second of three weapons is unknown, the third takes the second slot.
        // Weapons beyond the last slot are left out.
        if (!weapon || cards.size() == slots.size())
            continue;
        MatrixWeaponCell& card = Instantiate(*weaponCellTemplate, *slots[cards.size()]);
        // A negative entry marks the second row, so it also gives the row index: the first card
        // there gets column 0 and row 1.
        card.Initialize(*weapon, true, {int(cards.size()), entry < 0});
        card.GetOwner().Get<Rectangle>().SetOffset({0, entry});
        cards.emplace_back(card);
    }
    // Slots without a card are switched off, and those used again are switched on.
    for (std::size_t i = 0; i < slots.size(); ++i)
        slots[i]->SetActive(i < cards.size());
    return cards;
}

void VersusScreen::PrepareNames() {
    for (TweenScale* name : {tweenNamePlayer1Scale.Get(), tweenNamePlayer2Scale.Get()}) {
        name->GetOwner().SetActive(true);
        name->duration = nameTweenScaleDuration;
        name->animationCurve = nameTextScaleCurve;
        name->useCurve = true;
    }
    // With one row, the label names the weapon that has just landed, so TransformCell sets its
    // text later.
    if (!_isTwoRows)
        return;
    const std::string player = LocalizationManager::LocalizedStringOrSource("ui.popup.invite.label.first");
    weaponNamePlayer1Text->SetText(player + "1");
    weaponNamePlayer2Text->SetText(player + "2");
}

// Shows the cards of all weapons: they fly in one after another, stay for a moment, and fly off.
Task<> VersusScreen::GenerateWeaponsForPlayer() {
    const Cards& first = _generatedPlayer1Weapon;
    const Cards& second = _generatedPlayer2Weapon;
    // The rows may differ in length. Cards with the same index start together, and the longer row
    // goes on alone.
    const std::size_t count = std::max(first.size(), second.size());
    for (std::size_t i = 0; i < count; ++i) {
        if (i < first.size())
            StartTransformForCell(*first[i], *weaponSelectTransformPlayer1[i]);
        if (i < second.size())
            StartTransformForCell(*second[i], *weaponSelectTransformPlayer2[i]);
        co_await Seconds(delayForNextMove);
    }
    // Gives the last name time to grow and be read before the cards leave.
    co_await Seconds(nameTweenScaleDuration + delayBeforeFinishMoving);

    for (const Cards* row : {&first, &second}) {
        for (const auto& card : *row) {
            SoundManager::Instance().PlayAudioWithKey("WEAPON_FLY_OUT");
            card->FinalFade();
            co_await Seconds(0.1);
        }
        // With two rows, a name stays until the last card of its row has left. With one row, the
        // landing of the last card has already hidden it.
        if (_isTwoRows)
            row == &first ? HideName1() : HideName2();
    }
    tweenBack->SetBeginState();
}

void VersusScreen::StartTransformForCell(MatrixWeaponCell& card, SceneObject& slot) {
    SoundManager::Instance().PlayAudioWithKey("WEAPON_FLY_IN");
    // The card has been invisible since Initialize and must appear before it flies.
    card.ShowCell();
    card.Move(slot, weaponSelectScale);
    // Runs when the card reaches its slot. It holds references to the card and the slot, so both
    // must exist until the flight is over.
    card.tweenSelectTransform->OnFinished = [this, &card, &slot](ITweener&) {
        TransformCell(card);
        if (selectedWeaponEffect)
            Instantiate(*selectedWeaponEffect, slot);
        VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
        // In a single row the label is shared by the cards, so only the last one may hide it. The
        // short delay leaves its name visible for a moment.
        if (!_isTwoRows && _generatedPlayer1Weapon.back() == &card)
            After(0.2, [this] { HideName1(); });
    };
}

void VersusScreen::TransformCell(MatrixWeaponCell& card) {
    // With two rows the labels name the players, so they just appear and stay. With one row the
    // label gets the name of this weapon and grows anew for each card.
    if (_isTwoRows) {
        tweenNamePlayer1Scale->SetEndStateImmediately();
        tweenNamePlayer2Scale->SetEndStateImmediately();
    } else {
        weaponNamePlayer1Text->SetText(card.GetWeaponCellName());
        tweenNamePlayer1Scale->Restart();
    }
    card.PlayFinalBounce();
}

Task<> VersusScreen::MakeBouncesWithText() {
    co_await Seconds(nameTweenScaleDuration);
    for (const auto& card : _generatedPlayer1Weapon) {
        TransformCell(*card);
        co_await Seconds(nameTweenScaleDuration);
    }
}

void VersusScreen::HideName(TweenScale& name) {
    // The curve from PrepareNames is meant for the growing, so the name shrinks without it.
    name.SwitchOffCurve();
    name.SetBeginState();
}

void VersusScreen::Level_OnRightShow() {
    // Without the cards there is nothing to fly, and Show has already scheduled the start of the
    // match.
    if (LevelManager::Instance().ShouldViewWeaponIconSequence())
        Run(EndWeaponsTransform(true));
}

void VersusScreen::Level_OnLeftShow() {
    if (LevelManager::Instance().ShouldViewWeaponIconSequence())
        Run(EndWeaponsTransform(false));
}

// Lets the cards of a team fly into its tank. The first row of cards belongs to the player, on whichever side
// the player's tank is. The match begins after the cards of the left team, which fly last.
Task<> VersusScreen::EndWeaponsTransform(bool isRightTank) {
    co_await Seconds(isRightTank ? 1.8 : 1.4);
    const Level& level = *LevelManager::Instance().GetLevel();
    const Team& team = isRightTank ? level.secondTeamTanks : level.firstTeamTanks;
    // The teams are compared by address, not by their tanks. If the player is on the right, the
    // right tank gets the first row and the left tank the second.
    const Cards& cards = &team == &level.GetPlayerTeam() ? _generatedPlayer1Weapon : _generatedPlayer2Weapon;
    for (const auto& card : cards) {
        // The cards go to the first tank of the team. The team is accessed only if there are
        // cards, so a row without cards needs no tank.
        card->TransformToTank(*team.front(),
                              isRightTank ? *weapons2FinishTransform : *weapons1FinishTransform);
        co_await Seconds(delayForNextMove);
    }
    // Only the left team's turn may start the match. It does so even if that team has no cards,
    // half a second after the loop.
    if (isRightTank)
        co_return;
    co_await Seconds(0.5);
    BeginMatch();
}

}
