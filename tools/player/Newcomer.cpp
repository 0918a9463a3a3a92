/*
 * Plays the game through its screen: PlayMatches waits, Look chooses what to touch, and
 * NoteProgress then compares the managers with the values of the last look and writes the
 * difference into the diary. Look goes through hints, windows, the match and the menu in this
 * order, and the first that applies ends the look. The flags of what has been seen keep the player
 * from following the same badge in circles. Windows are looked up anew in each method, because a
 * tap may close them.
 */
#include "tools/player/Newcomer.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Stick.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/buttons/CloseWidgetButton.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/NotificationObject.h"
#include "foundation/windows/SwitchScreen.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "tools/player/Hand.h"
#include "tutorial/TutorialPopup.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/popups/YouDiedPopup.h"
#include "ui/battle/WeaponBar.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/chests/GetWeaponPopup.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/currency/SoftCurrencyShopPopup.h"
#include "ui/menu/gifts/DailyBonusPopup.h"
#include "ui/menu/gifts/DailyRewardButton.h"
#include "ui/menu/gifts/DailyRewardWindow.h"
#include "ui/menu/gifts/GiftPopup.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/hangar/UpgradeTankButton.h"
#include "ui/menu/hangar/UpgradeWeaponItem.h"
#include "ui/menu/hangar/UpgradeWeaponPopup.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/menu/messages/UniversalPopup.h"
#include "ui/menu/missions/DailyMissionCell.h"
#include "ui/menu/missions/DailyMissionsPopup.h"
#include "ui/menu/prompts/AndroidRateUsPopup.h"
#include "ui/menu/prompts/NotificationsPopup.h"
#include "ui/menu/prompts/SocialPopup.h"
#include "ui/menu/tanks/HangarButtonTankController.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"
#include "ui/result/ResultChestPanel.h"
#include "ui/result/ResultPopup.h"
#include "ui/shop/ShopCardScrollItem.h"
#include "ui/shop/ShopChestScrollItem.h"
#include "ui/shop/ShopFreeChestScrollItem.h"
#include "ui/shop/ShopWindow.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"
#include "ui/tutorial/firstmatch/TutorPopup.h"

#include <algorithm>

namespace GameFlow {

namespace {

constexpr double LookSeconds = 0.5;
constexpr double LongestStay = 120;  // Seconds without any change, after which the player counts as stuck.
// Two of three shots land nearer to the opponent than this.
constexpr double MissAtFirst = 530;
constexpr double MissLater = 330;  // After ten battles.

/// Returns the open window of this type, or null if there is none that can be touched.
template<typename T>
T* FindOpen() {
    T* const window = UiManager::Instance().IsWidgetCreated<T>();
    return window && window->canvas->IsEnabled() && window->raycaster->takesTouches ? window : nullptr;
}

// Does for the views of UIManager what FindOpen does for the windows of UiManager.
template<typename T>
T* FindView() {
    const UIManager& views = UIManager::Instance();
    return views.IsViewShown<T>() ? views.GetOwner().FindInChildren<T>() : nullptr;
}

// A reference that is not set counts as unseen, so callers needn't check it first. An object
// outside the visible part of a list still counts as seen, and Finger::Tap scrolls to it.
template<typename T>
bool IsSeen(const Ref<T>& object) {
    if constexpr (std::is_same_v<T, SceneObject>)
        return object && object->IsActiveInHierarchy();
    else
        return object && object->GetOwner().IsActiveInHierarchy();
}

bool IsLit(const Ref<NotificationObject>& badge) {
    return badge && (IsSeen(badge->staticNotificationObject) || IsSeen(badge->particleObject));
}

// Reads the digits at the start, so a text that starts with no number gives 0. The text itself
// must exist.
int ReadNumber(const Ref<Text>& text) {
    return std::atoi(text->GetText().c_str());
}

}

// The money and battles that the progress already has are the base line, so they don't count as
// earned. The seed goes to the engine and to _random, which draws the errors of the shots.
Newcomer::Newcomer(engine::Game& game, Diary& diary, unsigned seed, const Habits& habits)
    : _game(game), _diary(diary), _habits(habits), _random(seed), _finger(game) {
    engine::Random::Seed(seed);
    const ProgressManager& progress = ProgressManager::Instance();
    _coins = progress.Coins;
    _gems = progress.Gems;
    _battles = progress.GetBattleCount();
}

Newcomer::~Newcomer() = default;

void Newcomer::PlayMatches(int count) {
    _matchesToPlay = count;
    // At 0 the matches are done, but the player goes on through gifts, shop and hangar until
    // LookAtMenu finds nothing and sets -1. A count of 0 therefore still visits the menu.
    while (_matchesToPlay >= 0) {
        _finger.Wait(LookSeconds);
        Look();
        NoteProgress();
    }
}

void Newcomer::NoteProgress() {
    const ProgressManager& progress = ProgressManager::Instance();
    // Only a rise counts: from 500 to 700 coins adds 200, and from 700 to 300 adds nothing and
    // makes 300 the new base. If coins come and go between two looks, only the net gain is seen.
    _diary.coinsEarned += std::max(progress.Coins - _coins, 0);
    _diary.gemsEarned += std::max(progress.Gems - _gems, 0);
    _coins = progress.Coins;
    _gems = progress.Gems;
    if (std::exchange(_battles, progress.GetBattleCount()) != _battles) {
        ++_diary.matches;
        --_matchesToPlay;
        _diary.won += LevelManager::Instance().LastLevelResultType == ResultScreenType::Win;
        // Lets the player follow the badges of the menu again after the match. Resetting _shots
        // makes the first shot of the next match the least exact again.
        _hasSeenGift = _hasSeenMissions = _hasSeenShop = _hasSeenCards = _hasSeenHangar = false;
        _seenTanks.clear();
        _shots = 0;
    }
    // The first tank gets no entry. Two tanks that open between two looks get the same number
    // twice, which is why this is a loop. Adding 1 on the left avoids subtracting from an unsigned
    // size that may be 0.
    while (_diary.matchesUntilTank.size() + 1 < progress.GetOpenedTanks().size())
        _diary.matchesUntilTank.push_back(_diary.matches);
    // 0 means "not yet", so the number is no longer changed once a match count has been stored.
    if (_diary.matchesUntilBestWeapon == 0 &&
        std::ranges::any_of(progress.GetOpenedWeapons(),
                            [&](WeaponType weapon) { return progress.GetWeaponLevel(weapon) > 5; }))
        _diary.matchesUntilBestWeapon = _diary.matches;
}

// Compares the top window together with the money, so buying something in a window that stays open
// counts as a change too. The money is that of the last NoteProgress.
void Newcomer::CheckThatSomethingMoves() {
    const UiGeneralWidget* top = UiManager::Instance().CurrentWidget();
    const std::string place =
        (top ? top->GetType().GetFullName() : "") + std::to_string(_coins) + "/" + std::to_string(_gems);
    if (std::exchange(_place, place) != place)
        _placeSince = Time::RealNow();
    if (Time::RealNow() - _placeSince > LongestStay)
        throw std::runtime_error("A player does not get out of " + place);
}

void Newcomer::Look() {
    // A match may keep the same window and the same money for long, so it restarts the time. This
    // has to happen before the check, which would throw otherwise.
    if (LevelManager::Instance().GetLevel() && FindOpen<GameWindow>())
        _placeSince = Time::RealNow();
    CheckThatSomethingMoves();
    const auto* curtain = UiManager::Instance().IsWidgetCreated<SwitchScreen>();
    // While the curtain is shown, nothing is touched. The two methods touch something or wait, and
    // return true if they did, so the order of the conditions is also the order in which the
    // player reacts.
    if ((curtain && curtain->canvas->IsEnabled()) || AnswerViews() || AnswerWindows())
        return;
    if (FindOpen<GameWindow>())
        LookAtMatch();
    else if (FindOpen<MainMenuWindow>())
        LookAtMenu();
}

bool Newcomer::AnswerViews() {
    if (const auto* hint = FindView<TutorPopup>())
        _finger.Tap(*hint->buttonClosePopup);
    else if (const auto* gift = FindView<GiftPopup>())
        _finger.Tap(*gift->buttonGetGift);
    else if (const auto* question = FindView<AndroidRateUsPopup>()) {
        // Taps the last star. Whether the rate button is seen is asked only after this tap,
        // because the tap may bring it up.
        _finger.Tap(*question->starsButtons.back().button);
        if (IsSeen(question->rateButton))
            _finger.Tap(*question->rateButton);
    } else
        return false;
    return true;
}

bool Newcomer::AnswerWindows() {
    // Returns false for a missing window and for one without a cross, so the chain below goes on
    // to its next case. Because "||" stops at the first true, one look closes at most one window.
    const auto close = [this](const UiGeneralWidget* window) {
        const auto* cross = window ? window->GetOwner().FindInChildren<CloseWidgetButton>() : nullptr;
        if (cross)
            _finger.Tap(*cross);
        return cross != nullptr;
    };
    if (const auto* party = FindOpen<UpgradeWeaponPopup>())
        _finger.Tap(*party->backgroundButton);
    else if (FindOpen<GetWeaponPopup>())
        _finger.Wait(1);
    else if (FindOpen<RoulettePopup>())
        LookAtChest();
    else if (const auto* question = FindOpen<NotificationsPopup>())
        _finger.Tap(*question->additionalButton);
    else if (const auto* lost = FindOpen<YouDiedPopup>())
        _finger.Tap(*lost->closeButton);
    else if (close(FindOpen<UniversalPopup>()) || close(FindOpen<SoftCurrencyShopPopup>()) ||
             close(FindOpen<HardCurrencyShopPopup>()) || close(FindOpen<SocialPopup>()))
        return true;
    else if (FindOpen<DailyRewardWindow>())
        LookAtGifts();
    else if (const auto* bonus = FindOpen<DailyBonusPopup>())
        _finger.Tap(*bonus->claimButton);
    else if (FindOpen<DailyMissionsPopup>())
        LookAtMissions();
    else if (FindOpen<ShopWindow>())
        LookAtShop();
    else if (FindOpen<HangarPopup>())
        LookAtHangar();
    else if (FindOpen<ResultPopup>())
        LookAtResult();
    else
        return false;
    return true;
}

// Follows one thing for each look, in the order of the cases. When the player comes back from a
// window, the flags lead on to the next case, and a new match starts only when no case before it
// applies.
void Newcomer::LookAtMenu() {
    const MainMenuWindow& menu = *FindOpen<MainMenuWindow>();
    const bool isLed = FindOpen<TutorialPopup>();
    // A TutorialPopup over the menu overrides all badges: it is answered with a battle if there
    // was none yet, and with the shop later. In the cases below, std::exchange stands last, so a
    // flag is set only if its button really gets the tap. A badge that lights up later still gets
    // its visit.
    if (isLed)
        _finger.Tap(_battles == 0 ? *menu.buttonStoryBattle : *menu.buttonShop);
    else if (IsSeen(menu.buttonDailyReward) && !std::exchange(_hasSeenGift, true))
        _finger.Tap(*menu.buttonDailyReward);
    else if (IsSeen(menu.buttonMissions) && IsLit(menu.notificationDailyMission) &&
             !std::exchange(_hasSeenMissions, true))
        _finger.Tap(*menu.buttonMissions);
    else if (IsLit(menu.notificationShop) && !std::exchange(_hasSeenShop, true))
        _finger.Tap(*menu.buttonShop);
    else if (IsLit(menu.notificationHangar) && !std::exchange(_hasSeenHangar, true))
        _finger.Tap(*menu.buttonHangar);
    else if (_matchesToPlay > 0)
        _finger.Tap(*menu.buttonStoryBattle);
    else
        _matchesToPlay = -1;  // Ends PlayMatches, because there is nothing left to do.
}

// With 1000 coins earned, a share of 0.6 and 200 spent on tanks, 400 stay reserved, and a player
// with 500 coins may spend 100. If tanks have cost more than was saved, nothing is reserved. The
// result is negative when the player has less than the reserve, and then no price fits.
int Newcomer::GetCoinsToSpend() const {
    const double saved = _habits.savedForTanks * _diary.coinsEarned - _diary.coinsForTanks;
    return _coins - std::max(int(saved), 0);
}

// Does one thing in each look, and comes back until nothing is left. A tank may take all the
// coins, while UpgradeSomething keeps to GetCoinsToSpend. The best tank is chosen just before
// closing, because LookAtNextTank changes the selection.
void Newcomer::LookAtHangar() {
    const HangarPopup& hangar = *FindOpen<HangarPopup>();
    const auto& tank = *hangar.upgradeTankButton;
    // Read before the tap, since the text may change with the purchase. The number matters only if
    // the button is seen.
    const int price = ReadNumber(tank.textPriceBuyForCoins);
    if (IsSeen(tank.buttonBuyTankForCoins) && price <= _coins) {
        _finger.Tap(*tank.buttonBuyTankForCoins);
        _finger.Wait(2);
        _diary.coinsForTanks += price;
    } else if (!UpgradeSomething() && !LookAtNextTank()) {
        ChooseBestTank();
        _finger.Tap(*hangar.buttonHidePopup);
    }
}

// Otherwise the tank that the player has looked at last would be used in the next match.
void Newcomer::ChooseBestTank() {
    const ProgressManager& progress = ProgressManager::Instance();
    const auto rate = [&](TankType type) {
        // The level of the tank and the average level of its weapons weigh the same: level 3 with
        // weapons of level 2 rates 50.
        return 10 * progress.GetTankLevel(type) +
               10 * ContentManager::Instance().AverageWeaponLevelForTank(type);
    };
    const std::vector<TankType> tanks = progress.GetOpenedTanks();
    // Needs at least one opened tank. Among equals, the first one wins.
    const TankType best = *std::ranges::max_element(tanks, {}, rate);
    const ScrollViewTanksController& row = *FindOpen<HangarPopup>()->scrollViewTanksController;
    if (row.GetCurrentSelectTankType() != best)
        _finger.Tap(*row.TankButtons().at(best));
}

// Buys the first upgrade that fits the purse, the tank before its weapons. It returns after one
// purchase, because _coins is brought up to date only by NoteProgress, and a second purchase in
// the same look would count the same coins twice.
bool Newcomer::UpgradeSomething() {
    const HangarPopup& hangar = *FindOpen<HangarPopup>();
    const auto& tank = *hangar.upgradeTankButton;
    if (IsSeen(tank.buttonReadyUpgrade) && ReadNumber(tank.textPriceUpgrade) <= GetCoinsToSpend()) {
        _finger.Tap(*tank.buttonReadyUpgrade);
        return true;
    }
    for (const auto& weapon : hangar.upgradeWeaponItems)
        if (IsSeen(weapon->buttonReadyUpgrade) && !IsSeen(weapon->panelWeaponLock) &&
            ReadNumber(weapon->textPriceUpgrade) <= GetCoinsToSpend()) {
            _finger.Tap(*weapon->buttonReadyUpgrade);
            return true;
        }
    return false;
}

// Selects a tank with a badge, and the next look at the hangar then tries to buy or upgrade it.
bool Newcomer::LookAtNextTank() {
    for (const auto& [type, button] : FindOpen<HangarPopup>()->scrollViewTanksController->TankButtons()) {
        const auto* controller = dynamic_cast<HangarButtonTankController*>(button.Get());
        if (!controller || !IsSeen(controller->notificationObject) ||
            std::ranges::find(_seenTanks, Ref<Component>(button.Get())) != _seenTanks.end())
            continue;
        // Remembers the button, since its badge may stay lit after the tap. Without this, the
        // player would return to the same tank and never leave the hangar.
        _seenTanks.emplace_back(button.Get());
        _finger.Tap(*button);
        return true;
    }
    return false;
}

// Takes the free chest first, then chests that are ready to open, and then turns to the cards.
// Each look takes one thing, and the back button comes when BuyCard finds nothing to buy.
void Newcomer::LookAtShop() {
    const ShopWindow& shop = *FindOpen<ShopWindow>();
    const auto* tin = shop.chestsParent->FindInChildren<ShopFreeChestScrollItem>();
    if (tin && IsSeen(tin->getButton) && !IsSeen(tin->getNowPanel)) {
        ++_diary.chests;
        return _finger.Tap(*tin->getButton);
    }
    for (const auto* chest : shop.chestsParent->FindAllInChildren<ShopChestScrollItem>())
        if (IsSeen(chest->openPanel)) {
            ++_diary.chests;
            return _finger.Tap(*chest->getButton);
        }
    // The tab is opened once, and the looks after that go on to BuyCard. While a TutorialPopup is
    // open, the tab is left alone and the flag stays unset, so the cards can still get their turn
    // afterwards.
    if (!FindOpen<TutorialPopup>() && !std::exchange(_hasSeenCards, true))
        _finger.Tap(*shop.tabsReferences[1].button);
    else if (!BuyCard())
        _finger.Tap(*shop.backButton);
}

bool Newcomer::BuyCard() {
    for (const auto* card :
         FindOpen<ShopWindow>()->cardsParent->GetOwner().FindAllInChildren<ShopCardScrollItem>()) {
        // Coins are limited by what is saved for tanks, but gems may all be spent.
        const int purse = IsSeen(card->panelCoin) ? GetCoinsToSpend() : _gems;
        if (!IsSeen(card->buttonBuy) || ReadNumber(card->textPrice) > purse)
            continue;
        _finger.Tap(*card->buttonBuy);
        return true;
    }
    return false;
}

// Claims one cell in each look. The button for the whole list comes when no cell is left to claim,
// and the cross only after that.
void Newcomer::LookAtMissions() {
    const DailyMissionsPopup& missions = *FindOpen<DailyMissionsPopup>();
    for (const auto* cell : missions.cellsParent->FindAllInChildren<DailyMissionCell>())
        if (IsSeen(cell->claimButton)) {
            ++_diary.missions;
            return _finger.Tap(*cell->claimButton);
        }
    if (IsSeen(missions.claimButton))
        _finger.Tap(*missions.claimButton);
    else
        _finger.Tap(*missions.GetOwner().FindInChildren<CloseWidgetButton>());
}

// Takes today's gift. The window then closes by itself.
void Newcomer::LookAtGifts() {
    const DailyRewardWindow& window = *FindOpen<DailyRewardWindow>();
    for (const auto* gift : window.GetOwner().FindAllInChildren<DailyRewardButton>())
        if (IsSeen(gift->claimButtonImage)) {
            ++_diary.gifts;
            _finger.Tap(*gift);
            return _finger.Wait(3);
        }
    // Reached only if there is no gift to claim.
    if (const auto* cross = window.GetOwner().FindInChildren<CloseWidgetButton>())
        _finger.Tap(*cross);
}

// While neither panel is shown, there is nothing to tap, so the player waits for a second and
// looks again.
void Newcomer::LookAtChest() {
    const RoulettePopup& chest = *FindOpen<RoulettePopup>();
    if (IsSeen(chest.scrollPanelObject))
        _finger.Tap(*chest.scrollClaimButton);
    else if (IsSeen(chest.multipleChestPanel))
        _finger.Tap(*chest.skipMultipleButton);
    else
        _finger.Wait(1);
}

// Waits until the coins are counted. Then takes the chest if there is one, or else returns to the menu.
void Newcomer::LookAtResult() {
    constexpr double Scoring = 6;
    const ResultPopup& result = *FindOpen<ResultPopup>();
    // _placeSince restarts when the window opens and whenever the noted money changes, so the six
    // seconds run from the last change.
    if (Time::RealNow() - _placeSince < Scoring)
        return;
    const ResultChestPanel& chest = *result.chest;
    if (IsSeen(chest.progressOpenChestButton) || IsSeen(chest.freeChestButton)) {
        ++_diary.chests;
        _finger.Tap(IsSeen(chest.progressOpenChestButton) ? *chest.progressOpenChestButton
                                                          : *chest.freeChestButton);
    } else if (IsSeen(result.progressNextButton)) {
        _finger.Tap(*result.progressNextButton);
    }
}

// Acts only while the first team aims. The tutorial doesn't depend on the fire button, because
// PlayTutorial also has steps in which that button is not shown yet.
void Newcomer::LookAtMatch() {
    const Level* match = LevelManager::Instance().GetLevel();
    if (!match || match->GetCurrentLevelState() != LevelState::FirstTeamTargeting)
        return;
    if (match->levelType == LevelType::LevelTutorial)
        PlayTutorial();
    else if (IsSeen(FindOpen<GameWindow>()->fireButton))
        TakeTurn();
}

// Follows the hint that is shown and does one step in each look. Driving comes first, then the
// weapon slot, the weapon button and the fire button. With none of them on the screen, it is time
// to aim.
void Newcomer::PlayTutorial() {
    const GameWindow& window = *FindOpen<GameWindow>();
    WeaponBar& bar = window.GetWeaponBar();
    const auto& tutorial = *LevelManager::Instance().GetLevel()->As<LevelTutorial>();
    if (IsSeen(window.controlTankTutorialAnimation))
        return Drive();
    const auto wanted = std::ranges::find_if(
        bar.WeaponSlots, [](const Ref<WeaponSlot>& slot) { return IsSeen(slot->tutorialAnimation); });
    if (wanted != bar.WeaponSlots.end())
        return _finger.Tap(*(*wanted)->weaponSlotButton);
    if (IsSeen(window.weaponChooseTutorialAnimation))
        return _finger.Tap(*bar.weaponSelectButton);
    if (IsSeen(window.fireButton))
        return _finger.Tap(*window.fireButton);
    const auto& shots = tutorial.playerHitsInfo;
    // The index stops at the last entry: with three entries, a count of 5 still reads the third.
    // The list needs at least one entry.
    const float angle = shots[std::min(std::size_t(tutorial.TutorCountShotPlayer), shots.size() - 1)].angle;
    Aim(angle, tutorial.GetDragRatio(angle));
}

void Newcomer::TakeTurn() {
    const Level& match = *LevelManager::Instance().GetLevel();
    Tank& tank = *match.firstTeamTanks.front();
    const Tank& opponent = match.GetNearestAliveEnemy(tank.GetCenterPoint());
    // Saved before Hand turns the barrel, because Aim computes its drag from where the barrel is
    // now.
    const float angleBefore = tank.GetTargetBarrelAngle(), powerBefore = tank.GetWeaponDragRatio();
    // Grows from 0 to 1 over ten battles: after five it is 0.5, which gives a base error of 430.
    const double steady = std::min(_battles, 10) / 10.0;
    // The standard deviation of the miss. With usual habits, the first shot of the first battle
    // has 530 * 1.25 = 662.5 units.
    const double miss =
        _habits.miss * std::lerp(MissAtFirst, MissLater, steady) * Hand::GetMissFactor(_shots);
    const Hand hand(tank, opponent);
    const std::optional<float> angle = hand.FindAngle();
    const Hand::Aim aim = hand.GetAim(angle, float(std::normal_distribution<>(0, miss)(_random)));
    // Restores the player's aim, which GetAim has changed.
    tank.AngleOnChange(powerBefore, angleBefore);
    // If no angle reaches the opponent, every second time on average the player moves first. The
    // aim stays the one found before the move.
    if (!angle && _random() % 2 == 0)
        Drive();
    _finger.Wait(3);
    Aim(aim.angle, aim.power);
    ++_shots;
    // Looked up again, because the waiting and the drag take seconds in which the turn may have
    // ended.
    if (const GameWindow* window = FindOpen<GameWindow>(); window && IsSeen(window->fireButton))
        _finger.Tap(*window->fireButton);
}

// Treats an aim as an arrow with the power as its length, and drags by the difference of the two
// arrows. From power 0.5 at 0 degrees to power 1 at 90 degrees, the difference is {-0.5, 1}. With
// a sensitivity of 320, the finger moves by {-0.25, 0.5} heights of the screen.
void Newcomer::Aim(float angle, float power) {
    constexpr float HeightOfDrags = 640;
    const GameWindow& window = *FindOpen<GameWindow>();
    const Tank& tank = *LevelManager::Instance().GetLevel()->firstTeamTanks.front();
    const Vec2 now = Vec2{tank.GetWeaponDragRatio(), 0}.GetRotated(tank.GetTargetBarrelAngle());
    const Vec2 way = (Vec2{power, 0}.GetRotated(angle) - now) *
                     (window.GetTouches().aimJoystickSensitivityReduction / HeightOfDrags);
    // Starts half the way back, so the drag is centred on the screen and has room on both sides.
    _finger.Drag(way * -0.5f, way);
}

// Pushes to the right, wherever the opponent is.
void Newcomer::Drive() {
    _finger.Push(*FindOpen<GameWindow>()->GetTouches().moveJoystick, {0.08f, 0}, 1.5);
}

}
