/*
 * Places the older battle interface inside GameWindow, whose components keep running the battle.
 * The first Show calls Join, which hands this screen's labels, bars and weapon slots to
 * BattleStatus, HealthBars and WeaponBar, so that they write to these widgets directly.
 * CustomUpdate then drives the window and derives the fading and the flashes of the health bars
 * from what has changed. While the player aims, _aims collects samples, from which the release of
 * the finger picks a slightly older aim.
 */
#include "ui/legacy/screens/battle/GameScreen.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/HealthBars.h"
#include "ui/battle/WeaponSlotPool.h"
#include "ui/legacy/widgets/battle/SharingDamageInfoOld.h"
#include "ui/legacy/widgets/people/WavesBar.h"
#include "ui/legacy/widgets/result/TankNavigationArrowOld.h"

#include <algorithm>
#include <stdexcept>

namespace GameFlow {

COMPONENT(GameScreen)

namespace {

// Index among the children of GameWindow: over the battlefield and under all buttons.
constexpr std::size_t AboveTheField = 1;

}

void GameScreen::OnCreate() {
    constexpr float FadeSeconds = 0.33f;
    for (const Ref<TweenColor>& tween : fadeTweenColors) {
        // The colors set in the scene are the visible state. They must be read before
        // HideImmediately, which puts the control into its hidden state.
        tween->endColor = tween->GetCurrentColor();
        tween->beginColor = Color().WithAlpha(0);
        tween->duration = FadeSeconds;
    }
    fadeControl->HideImmediately();
}

void GameScreen::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    // Checked before anything changes, because Join reads the level without a check of its own.
    if (!LevelManager::Instance().GetLevel())
        throw std::logic_error("GameScreen needs a match");
    // Joining twice would add the event handlers again and swap the placements of the weapon bar
    // back.
    if (!_window)
        Join();
    GUIScreen::Show(std::move(onFinished), immediately, delay, callInvokes);
}

// Puts this screen into GameWindow, and both are destroyed together. The next match gets new ones.
void GameScreen::Join() {
    _window = UiManager::Instance().Get<GameWindow>();
    GetOwner().SetParent(_window->GetOwner(), AboveTheField);
    BattleWindow::Open();
    JoinTouches();
    JoinEvents();
    // Must come before ArrangeArrows, which casts the arrows to the type that this template
    // creates.
    _window->ChangeTankNavigationArrows(tankNavigationArrowOldTemplate);
    ArrangeArrows();
    JoinWeaponBar();
    JoinHealthBars();
    JoinStatus();
}

void GameScreen::JoinStatus() {
    BattleStatus& status = _window->GetOwner().Get<BattleStatus>();
    // The match may already have filled the window's labels, so their texts are read before the
    // references to them are replaced.
    const std::string leftName = status.leftPlayerNick->GetText();
    const std::string rightName = status.rightPlayerNick->GetText();
    timerText->SetText(status.timerText->GetText());
    // These are reached through the status fields, so they must be hidden before the fields point
    // to the new widgets.
    for (SceneObject* old :
         {status.leftPlayerNick->GetOwner().GetParent(), status.rightPlayerNick->GetOwner().GetParent(),
          &status.timerSprite->GetOwner(), status.wavesIndicator->root.Get()})
        old->SetActive(false);
    status.timerText = timerText;
    status.leftPlayerNick = leftPlayerNick;
    status.rightPlayerNick = rightPlayerNick;
    status.leftIconSprite = leftIconSprite;
    status.rightIconSprite = rightIconSprite;
    status.wavesIndicator = *wavesBar;
    const Level& level = *LevelManager::Instance().GetLevel();
    // The match may not have created its tanks yet.
    if (!level.firstTeamTanks.empty() && !level.secondTeamTanks.empty())
        status.InitHUDWithNicknames(leftName, rightName);
}

void GameScreen::JoinWeaponBar() {
    WeaponBar& bar = _window->GetWeaponBar();
    // The old bar is closed and hidden while the fields still refer to it.
    bar.SetNeedShowWeaponsBar(false);
    bar.weaponsBar->SetActiveWidget(false);
    bar.SetEnabled(false);  // Disconnects WeaponBar from the buttons of GameWindow.
    bar.weaponsBar = *weaponsBar;
    bar.slotPool = *weaponSlotPool;
    // Removes the slots of the old bar, so that the list holds none that don't belong to the new
    // pool.
    bar.WeaponSlots.clear();
    // When this weapon bar opens, reports name the placement for closing, and the other way round.
    std::swap(bar.openPlacement, bar.closePlacement);
    // Enabled only after all references are replaced, so that WeaponBar connects to the new
    // widgets.
    bar.SetEnabled(true);
    weaponsBarBackButton->onClick.Add(this, &GameScreen::WeaponsBarBackButton_OnClick);
}

// In the tutorial the bar stays open until the player has chosen a weapon.
void GameScreen::WeaponsBarBackButton_OnClick() {
    if (LevelManager::Instance().currentLevelType != LevelType::LevelTutorial)
        SetNeedShowWeaponsBar(false);
}

void GameScreen::JoinHealthBars() {
    HealthBars& bars = _window->GetOwner().Get<HealthBars>();
    // Copies the fill before the switch, so that a bar that joins during a match doesn't jump. The
    // first parameter is the field of HealthBars itself, which then refers to the new sprite.
    const auto replace = [](Ref<Sprite>& old, const Ref<Sprite>& bar) {
        bar->SetShare(old->GetShare());
        old = bar;
    };
    replace(bars.leftTankProgressBar, leftTankProgressBar);
    replace(bars.rightTankProgressBar, rightTankProgressBar);
    replace(bars.leftTankProgressBarWhite, leftTankProgressBarWhite);
    replace(bars.rightTankProgressBarWhite, rightTankProgressBarWhite);
    bars.leftTankHealthBarAnimation = leftTankProgressBarTweenPosition;
    bars.rightTankHealthBarAnimation = rightTankProgressBarTweenPosition;
    // The current fill is stored as the last one shown, so the first update doesn't take it for a
    // hit.
    _healthBars = {{leftTankProgressBar, leftBarLuminescenceTweenColor, leftTankProgressBar->GetShare()},
                   {rightTankProgressBar, rightBarLuminescenceTweenColor, rightTankProgressBar->GetShare()}};
}

void GameScreen::JoinTouches() {
    BattleTouches& touches = _window->GetTouches();
    controlWeaponStickCell->Get<Rectangle>().SetSize(Vec2{widthTargetArea, heightTargetArea} * LayoutPixel);
    touches.aimJoystick->GetOwner().SetParent(*controlWeaponStickCell);
    // Half the width of the area is the farthest the stick can go from its center. The reach is in
    // scaled units and includes LayoutPixel, while this value doesn't: a width of 200 gives 100
    // here and 100 * LayoutPixel there.
    touches.aimJoystickSensitivityReduction = widthTargetArea * 0.5f;
    touches.aimJoystick->reach = widthTargetArea * 0.5f * LayoutPixel;
    touches.moveJoystick->GetOwner().Get<Rectangle>().SetSize(Vec2{widthMovementArea, heightMovementArea} *
                                                              LayoutPixel);
    touches.aimJoystickButton->onDown.Add(this, &GameScreen::BackgroundButton_OnDown);
    touches.aimJoystickButton->onClick.Add(this, &GameScreen::BackgroundButton_OnUp);
}

void GameScreen::JoinEvents() {
    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnTankControl.Add(this, &GameScreen::EventsDispatcher_OnTankControl);
    events.OnMenuButtonPressed.Add(this, [] { OnMenuButtonPressed(); });
    events.OnEmojiButtonPressed.Add(
        this,
        [](EmojiAnimationType type, const std::string& driverId) {
            const Tank* player = LevelManager::Instance().GetLevel()->GetPlayerTank();
            // Bots and opponents send emojis too, but the event is only for those of the player.
            if (player && player->DriverID == driverId)
                OnEmojiButtonPressed(type, driverId);
        });
    // Evaluated at each call, so emojis can be sent just while something listens to
    // OnEmojiButtonPressed.
    _window->GetOwner().Get<EmojiPanel>().canSend = [] { return !OnEmojiButtonPressed.IsEmpty(); };
    // Samples from before the change must not set the aim in the new state.
    Level::OnLevelStateChanged.Add(
        this, [this](LevelState, LevelState) { _aims.clear(); });
    Level::OnTankCreate.Add(
        this, [this](Tank&) { ArrangeArrows(); });
    Level::OnTankDeathEvent.Add(this, [this](Tank&) { ArrangeArrows(); });
}

void GameScreen::CloseAnimationEnd() {
    // The base class marks the screen as closed before the window goes. There is no window if the
    // screen was never shown.
    GUIScreen::CloseAnimationEnd();
    if (_window)
        UiManager::Instance().DestroyWidget(*_window);
}

void GameScreen::ArrangeArrows() const {
    std::vector<TankNavigationArrowOld*> arrows;
    for (const Ref<TankNavigationArrow>& arrow : _window->GetTankNavigationArrows())
        arrows.push_back(static_cast<TankNavigationArrowOld*>(arrow.Get()));
    // Each arrow gets the complete list, itself included, so the lists must be renewed when tanks
    // come or go.
    for (TankNavigationArrowOld* arrow : arrows)
        arrow->SetArrows(arrows);
}

void GameScreen::CustomUpdate() {
    // The window goes first, so that the checks below see this frame's stick and health.
    _window->CustomUpdate();
    SetVisibleHudElements(_window->GetTouches().aimJoystick->GetOwner().IsActiveSelf());
    for (HealthBar& bar : _healthBars)
        UpdateHealthBar(bar);
}

// The lost part of the bar stays white until some time after the last hit.
void GameScreen::UpdateHealthBar(HealthBar& bar) const {
    const float share = bar.front->GetShare();
    // Keeps the fill for the next frame. Comparing the floats exactly is enough, since a fill that
    // nobody sets stays the same.
    const float before = std::exchange(bar.shown, share);
    if (share == before)
        return;
    HealthBars& bars = _window->GetOwner().Get<HealthBars>();
    // Ends a wait that is still running, so that the full time counts again from this change.
    // Going from 0.8 to 0.5 restarts the wait and flashes, while going from 0.5 to 0.7 only
    // restarts the wait.
    bars.StopWaiting();
    bars.StartWaiting();
    if (share > before)
        return;
    // The flash jumps to its end state and then returns to its beginning. A second hit therefore
    // starts at full strength.
    bar.luminescence->SetEndStateImmediately();
    bar.luminescence->SetBeginState(bars.shakeDuration);
}

void GameScreen::SetVisibleHudElements(bool isVisible) {
    // This is called in every frame, so without the comparison the animation would start again
    // each time.
    if (std::exchange(_isHUDWasVisible, isVisible) == isVisible)
        return;
    if (isVisible)
        fadeControl->Show();
    else
        fadeControl->Hide();
}

void GameScreen::DeactiveHudOnFire() {
    // After a shot, releasing the finger must not bring back an aim from before it.
    _aims.clear();
    _window->DeactiveHudOnFire();
    SetVisibleHudElements(false);
}

SharingDamageInfo* GameScreen::GetSharingDamageInfo() const {
    return sharingDamageInfoOld.Get();
}

const EmojiPositionInfo& GameScreen::FindEmojiPosition(const std::vector<EmojiPositionInfo>& places) {
    const auto free = std::ranges::find(places, true, &EmojiPositionInfo::isFree);
    // If no place is free, the first one is shared, so the list must not be empty.
    return free == places.end() ? places.front() : *free;
}

SceneObject& GameScreen::GetPositionForEmoji(bool isFromLeft) {
    return *FindEmojiPosition(isFromLeft ? emojiPositionInfoLeft : emojiPositionInfoRight)
                .emojiPositionObject;
}

void GameScreen::SetTimerActive(bool isActive) {
    for (const Ref<SceneObject>& timer : timerLayouters)
        timer->SetActive(isActive);
}

void GameScreen::SetTimerFillAmount(float fillAmount, int currentTime) {
    for (const Ref<Sprite>& bar : timerProgressBars)
        bar->SetShare(fillAmount);
    for (const Ref<Text>& counter : timerCounters)
        counter->SetText(std::to_string(currentTime));
}

void GameScreen::EnableDisabledFireButtons(bool isEnable) {
    // The value is passed on as it is: true disables the fire button.
    _window->fireButton->SetDisabled(isEnable);
}

void GameScreen::EnableMenuButtons(bool isEnable) {
    _window->menuRoot->SetActive(isEnable);
}

void GameScreen::EventsDispatcher_OnTankControl() {
    Remember(Time::Now());
    const engine::Stick& stick = *_window->GetTouches().aimJoystick;
    // The stick's value is relative to its reach, so the product is the distance to move the
    // sprites: 0.5 with a reach of 100 gives 50.
    MoveStick(stick.GetValue() * stick.reach);
    OnTankControl();
}

void GameScreen::Remember(double time) {
    // Samples are added at the end with rising times, an order that the binary search in
    // BackgroundButton_OnUp relies on.
    if (const Tank* tank = LevelManager::Instance().GetShownTank())
        _aims.push_back({time, tank->GetWeaponDragRatio(), tank->GetTargetBarrelAngle()});
}

void GameScreen::MoveStick(Vec2 way) const {
    for (const Ref<Sprite>& sprite : controlWeaponSprites)
        sprite->GetOwner().Get<Rectangle>().SetOffset(way);
}

// The two lists are opposites: while one is visible, the other is hidden.
void GameScreen::OnDownActive(const std::vector<Ref<Sprite>>& sprites,
                              const std::vector<Ref<Sprite>>& backgroundSprites, bool isActive) {
    for (const Ref<Sprite>& sprite : sprites)
        sprite->GetOwner().SetActive(isActive);
    for (const Ref<Sprite>& sprite : backgroundSprites)
        sprite->GetOwner().SetActive(!isActive);
}

// A drag that is shorter than lagControlTime doesn't change the aim.
void GameScreen::BackgroundButton_OnDown() {
    _aims.clear();
    // Stores the aim from before the drag. Time 0 makes it older than all other samples, so a
    // short drag falls back to it.
    Remember(0);
    OnDownActive(controlWeaponSprites, controlWeaponBackdroundSprites, true);
}

void GameScreen::BackgroundButton_OnUp() {
    // Undoes the small movement a finger makes as it leaves the screen. Say lagControlTime is 0.1,
    // the samples are at 0, 5.00, 5.05 and 5.12, and the finger leaves at 5.13. The moment is then
    // 5.03, the first later sample is 5.05, and the aim from 5.00 is applied.
    const double moment = Time::Now() - lagControlTime;
    const auto later = std::ranges::upper_bound(_aims, moment, {}, &Aim::time);
    // A single sample means that the aim wasn't dragged, so nothing is applied. If all samples are
    // later than the moment, there is no earlier one to take.
    if (_aims.size() > 1 && later != _aims.begin())
        LevelManager::Instance().GetLevel()->OnDragWeapon(std::prev(later)->dragRatio,
                                                          std::prev(later)->angle);
    _aims.clear();
    // An empty offset puts the sprites back in the center for the next touch.
    MoveStick({});
    OnDownActive(controlWeaponSprites, controlWeaponBackdroundSprites, false);
}

}
