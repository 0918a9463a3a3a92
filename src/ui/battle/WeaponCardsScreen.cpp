/*
 * Moves weapon cards through three phases: into their slots, out of the screen, and down onto the
 * tanks. Show fills the lists and starts Present for the first two; the signals of Level start
 * Load for the third, once for each team. The phases are coroutines that share only the cards and
 * are matched by their waiting times. Load for the left team ends by setting the state to Game,
 * and the resulting state change hides the screen.
 */
#include "ui/battle/WeaponCardsScreen.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/device/Device.h"
#include "engine/ui/List.h"
#include "engine/ui/Rectangle.h"
#include "foundation/audio/SoundManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/battle/WorldSpaceUiBase.h"

namespace GameFlow {

COMPONENT(WeaponCardsScreen)

namespace {

// An offset from the slot, not a place on the screen. Fill parks the cards here, and Present
// brings them in from here and sends them back.
constexpr Vec2 AboveTheScreen = {0, 1100};

/// A card moves within its slot.
void Fly(SceneObject& card, Vec2 from, Vec2 to, Duration duration, Easing easing) {
    // The rectangle is captured by value because the tween calls this after Fly has returned.
    const auto move = [rectangle = Ref(card.Find<Rectangle>())](Vec2 offset) {
        rectangle->SetOffset(offset);
    };
    move(from);
    Tween(card).Value(from, to, duration, move).Ease(easing);
}

/// The cards at one place of both rows.
std::vector<SceneObject*> GetCards(const std::vector<Ref<List>>& rows, std::size_t index) {
    std::vector<SceneObject*> cards;
    // A row that is too short for this index adds no card, so the rows may differ in length.
    for (const Ref<List>& row : rows)
        if (const auto& slots = row->GetOwner().GetChildren(); index < slots.size())
            cards.push_back(slots[index]->FindChild("Card"));
    return cards;
}

void Play(const char* sound, Haptic haptic) {
    SoundManager::Instance().PlayAudioWithKey(sound);
    VibrationManager::Instance().PlayVibration(haptic);
}

}

void WeaponCardsScreen::OnEnable() {
    Level::OnRightTeamShow.Add(this, &WeaponCardsScreen::Level_OnRightTeamShow);
    Level::OnLeftTeamShow.Add(this, &WeaponCardsScreen::Level_OnLeftTeamShow);
    GameManager::OnGameStateChanged.Add(this, &WeaponCardsScreen::GameManager_OnGameStateChanged);
}

// Mirrors OnEnable: each handler added there is removed here, so a disabled screen does not react
// to the level.
void WeaponCardsScreen::OnDisable() {
    Level::OnRightTeamShow.Remove(this, &WeaponCardsScreen::Level_OnRightTeamShow);
    Level::OnLeftTeamShow.Remove(this, &WeaponCardsScreen::Level_OnLeftTeamShow);
    GameManager::OnGameStateChanged.Remove(this, &WeaponCardsScreen::GameManager_OnGameStateChanged);
}

void WeaponCardsScreen::Show() {
    const LevelManager& session = LevelManager::Instance();
    Fill(*playerCards, session.currentSessionWeaponLeftPlayer);
    if (session.currentLevelType == LevelType::OneVsOneLevel)
        Fill(*guestCards, session.currentSessionWeaponRightPlayer);
    UiGeneralWidget::Show();
    // The cards must exist by now, since Present counts them at once.
    Run(Present());
}

void WeaponCardsScreen::Fill(List& cards, const std::vector<WeaponBarInfo>& weapons) {
    std::vector<const GUIWeapon*> known;
    // Weapons without a record are left out, so no card stays blank.
    for (const WeaponBarInfo& weapon : weapons)
        if (const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(weapon.type))
            known.push_back(record);
    cards.Show(known, [](SceneObject& slot, const GUIWeapon* weapon) {
        SceneObject& card = *slot.FindChild("Card");
        card.Find<Sprite>()->SetDrawing(WeaponSlot::GetTile(weapon->type));
        card.FindChild("Icon")->Find<Sprite>()->SetDrawing(weapon->GetWeaponIconName());
        card.FindChild("Name")->Find<Text>()->SetText(weapon->GetWeaponNameLocalization());
        card.Find<Rectangle>()->SetOffset(AboveTheScreen);
    });
}

Task<> WeaponCardsScreen::Present() {
    const std::vector<Ref<List>> rows = {playerCards, guestCards};
    // The player's row sets the number of steps.
    const std::size_t count = playerCards->GetOwner().GetChildren().size();
    co_await Seconds(0.6);
    // A flight takes longer than the pause, so the cards overlap. Three cards start at 0.6, 0.8
    // and 1.0 s, the loop ends at 1.2 s, and the first one leaves at 1.9 s.
    for (std::size_t i = 0; i < count; ++i) {
        for (SceneObject* card : GetCards(rows, i))
            Fly(*card, AboveTheScreen, {}, 0.35s, OutBounce);
        Play("WEAPON_FLY_IN", Haptic::HeavyImpact);
        co_await Seconds(0.2);
    }
    co_await Seconds(0.7);
    for (std::size_t i = 0; i < count; ++i) {
        for (SceneObject* card : GetCards(rows, i))
            Fly(*card, {}, AboveTheScreen, 0.3s, InBack);
        Play("WEAPON_FLY_OUT", Haptic::LightImpact);
        co_await Seconds(0.1);
    }
}

void WeaponCardsScreen::Level_OnRightTeamShow() {
    Run(Load(true));
}

void WeaponCardsScreen::Level_OnLeftTeamShow() {
    Run(Load(false));
}

// The left team comes last.
Task<> WeaponCardsScreen::Load(bool isRightTeam) {
    co_await Seconds(isRightTeam ? 1.8 : 1.4);
    const Level& level = *LevelManager::Instance().GetLevel();
    const Team& team = isRightTeam ? level.secondTeamTanks : level.firstTeamTanks;
    // The teams are compared by address: the question is whether this is the player's team itself,
    // not whether its tanks are equal.
    const List& cards = &team == &level.GetPlayerTeam() ? *playerCards : *guestCards;
    const Ref<Tank> tank = team.front();
    // The cards are collected before the waits below, so a change of the list in the meantime
    // cannot disturb the loop.
    const std::vector<Ref<SceneObject>> slots = [&] {
        std::vector<Ref<SceneObject>> found;
        for (const auto& slot : cards.GetOwner().GetChildren())
            found.emplace_back(*slot->FindChild("Card"));
        return found;
    }();
    for (const Ref<SceneObject>& card : slots) {
        // Started without waiting for its end, so several cards can be in the air.
        Run(Load(card, tank));
        co_await Seconds(0.2);
    }
    // Only the left team goes on to begin the game. With three cards its flights start at 1.4, 1.6
    // and 1.8 s, the last bounce comes at 2.2 s and the game at 2.5 s.
    if (isRightTeam)
        co_return;
    co_await Seconds(0.5);
    GameManager::Instance().SetCurrentGameState(GameState::Game);
}

Task<> WeaponCardsScreen::Load(Ref<SceneObject> card, Ref<Tank> tank) {
    const Vec2 slot = card->GetParent()->transform.GetWorldPosition().GetFlat();
    // Fly expects an offset from the slot, so the slot's place is subtracted. A target at (300,
    // -200) and a slot at (100, 50) give (200, -250); the card then falls from (200, 350) to (200,
    // -130).
    const Vec2 end =
        WorldSpaceUiBase::GetPlace(*card, tank->GetTransform().GetWorldPosition().GetFlat()) - slot;
    Fly(*card, end + Vec2{0, 600}, end + Vec2{0, 120}, 0.3s, InQuad);
    co_await Seconds(0.3);
    Tween(*card).Scale(0, 0.2s);
    // The bounce comes halfway through the shrinking, while the card can still be seen.
    co_await Seconds(0.1);
    // The tank may have gone during the waits.
    if (tank)
        tank->BounceTank();
    Play("WEAPON_FLY_IN_TANK", Haptic::MediumImpact);
}

void WeaponCardsScreen::GameManager_OnGameStateChanged(GameState, GameState) {
    Hide();
}

}
