#pragma once

#include "engine/core/Enum.h"
#include "foundation/tweens/TweenColor.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/legacy/screens/battle/EmojiPositionInfo.h"
#include "ui/legacy/screens/battle/IGameScreen.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

DECLARE_ENUM(EmojiAnimationType)
class AdvancedAnimatedUiWidget;
class SharingDamageInfoOld;
class TweenPosition;
class WavesBar;
class WeaponSlotPool;

/// The older battle screen, with its own health bars, names and clock. It is a part of GameWindow, which
/// handles the touches and fires. Here the player aims only inside controlWeaponStickCell, and a finger
/// elsewhere moves the view.
class GameScreen : public GUIScreen, public IGameScreen {
    FIELDS(GameScreen, GUIScreen, controlWeaponStickCell, controlWeaponSprites,
           controlWeaponBackdroundSprites, fadeControl, fadeTweenColors, heightTargetArea, widthTargetArea,
           heightMovementArea, widthMovementArea, lagControlTime, timerLayouters, timerProgressBars,
           timerCounters, weaponsBar, weaponsBarBackButton, weaponSlotPool, sharingDamageInfoOld, timerText,
           leftPlayerNick, rightPlayerNick, leftIconSprite, rightIconSprite, leftTankProgressBar,
           rightTankProgressBar, leftTankProgressBarWhite, rightTankProgressBarWhite,
           leftTankProgressBarTweenPosition, rightTankProgressBarTweenPosition, leftBarLuminescenceTweenColor,
           rightBarLuminescenceTweenColor, wavesBar, emojiPositionInfoLeft, emojiPositionInfoRight,
           tankNavigationArrowOldTemplate)

public:
    inline static Event<> OnMenuButtonPressed;
    inline static Event<> OnTankControl;  ///< Raised while the player aims.

    /// Raised when the player has chosen an emoji. If nobody listens, the opponent doesn't get it either.
    inline static Event<EmojiAnimationType, const std::string& /*driver*/> OnEmojiButtonPressed;

    Ref<SceneObject> controlWeaponStickCell;
    std::vector<Ref<Sprite>> controlWeaponSprites;  ///< Sprites that move with the finger that aims.
    /// Sprites that are visible while no finger aims.
    std::vector<Ref<Sprite>> controlWeaponBackdroundSprites;

    Ref<GUIControl> fadeControl;  ///< The stick for aiming. Appears together with the other controls.
    /// Tweens that fade in parts of the screen together with the controls, each part to its own colour.
    std::vector<Ref<TweenColor>> fadeTweenColors;

    // The areas for aiming and driving, in layout pixels. Half of widthTargetArea means full power.
    float heightTargetArea = 240;
    float widthTargetArea = 250;
    float heightMovementArea = 120;
    float widthMovementArea = 125;

    /// A finger often slips when it leaves the screen. So a shot uses the aim from this many seconds before.
    float lagControlTime = 0.1f;

    // The second clock of IGameScreen.
    std::vector<Ref<SceneObject>> timerLayouters;
    std::vector<Ref<Sprite>> timerProgressBars;
    std::vector<Ref<Text>> timerCounters;

    // The list of weapons, one below the other.
    Ref<AdvancedAnimatedUiWidget> weaponsBar;
    Ref<SimpleButton> weaponsBarBackButton;
    Ref<WeaponSlotPool> weaponSlotPool;

    Ref<GameFlow::SharingDamageInfoOld> sharingDamageInfoOld;

    Ref<Text> timerText;

    // Name, medal and health of both teams. After a hit, the lost part of the health bar stays white for a
    // while, the bar shakes, and the rest flashes.
    Ref<Text> leftPlayerNick;
    Ref<Text> rightPlayerNick;
    Ref<Sprite> leftIconSprite;
    Ref<Sprite> rightIconSprite;
    Ref<Sprite> leftTankProgressBar;
    Ref<Sprite> rightTankProgressBar;
    Ref<Sprite> leftTankProgressBarWhite;
    Ref<Sprite> rightTankProgressBarWhite;
    Ref<TweenPosition> leftTankProgressBarTweenPosition;
    Ref<TweenPosition> rightTankProgressBarTweenPosition;
    Ref<TweenColor> leftBarLuminescenceTweenColor;
    Ref<TweenColor> rightBarLuminescenceTweenColor;

    Ref<WavesBar> wavesBar;  ///< A mark for each wave of a tournament.

    // Places for the emojis of tanks that are off the screen, to the left and to the right.
    std::vector<EmojiPositionInfo> emojiPositionInfoLeft;
    std::vector<EmojiPositionInfo> emojiPositionInfoRight;

    Template<TankNavigationArrow> tankNavigationArrowOldTemplate;

    /// Throws if there is no match.
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Show() override { GUIScreen::Show(); }
    void OnCreate() override;
    void OnBack() override { _window->OnBack(); }
    using GUIScreen::Open;

    void CustomUpdate() override;
    void DeactiveHudOnFire() override;
    GameFlow::SharingDamageInfo* GetSharingDamageInfo() const override;
    void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) override {
        _window->InitHUDWithNicknames(leftName, rightName);
    }
    void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) override {
        _window->UpdateFuelProgresBarVolume(tank, isScaleBar);
    }
    void SetActiveHudEffectWithType(WeaponOnTerrainType kind, bool isActive) override {
        _window->SetActiveHudEffectWithType(kind, isActive);
    }
    void SetActiveHudHillEffectWithType(WeaponOnTerrainType kind, bool isActive) override {
        _window->SetActiveHudHillEffectWithType(kind, isActive);
    }
    void SetActiveHudMoveControlEffectWithType(WeaponOnTerrainType kind, bool isActive) override {
        _window->SetActiveHudMoveControlEffectWithType(kind, isActive);
    }
    void SetActiveHudUpperCornerEffect(UpperCornerEffectType kind, bool isActive) override {
        _window->SetActiveHudUpperCornerEffect(kind, isActive);
    }
    SceneObject& GetDamageLayout() override { return _window->GetDamageLayout(); }
    SceneObject& GetParentForTankUI() override { return _window->GetParentForTankUI(); }
    SceneObject& GetPositionForEmoji(bool isFromLeft) override;

    SceneObject& GetControlWeaponStickCell() const override { return *controlWeaponStickCell; }
    SceneObject& GetControlTankStickCell() const override { return _window->GetControlTankStickCell(); }
    SceneObject& GetFireButtonCell() const override { return _window->GetFireButtonTransform(); }
    SceneObject& GetWeaponChooseCell() const override { return _window->GetWeaponChooseTransform(); }
    const std::vector<Ref<WeaponSlot>>& GetWeaponSlots() const override {
        return _window->GetWeaponBar().WeaponSlots;
    }
    SceneObject& GetControlWeaponStickTransform() const override {
        return _window->GetControlWeaponStickTransform();
    }
    SceneObject& GetControlTankStickTransform() const override {
        return _window->GetControlTankStickTransform();
    }
    SceneObject& GetFireButtonTransform() const override { return _window->GetFireButtonTransform(); }
    SceneObject& GetWeaponChooseTransform() const override { return _window->GetWeaponChooseTransform(); }
    SceneObject& GetFuelTransform() const override { return _window->GetFuelTransform(); }
    SceneObject& GetSelectButtonTransform() const override { return _window->GetSelectButtonTransform(); }
    SceneObject& GetControlTankTutorialAnimation() const override {
        return *_window->controlTankTutorialAnimation;
    }
    SceneObject& GetControlWeaponTutorialAnimation() const override {
        return *_window->controlWeaponTutorialAnimation;
    }
    SceneObject& GetWeaponChooseTutorialAnimation() const override {
        return *_window->weaponChooseTutorialAnimation;
    }

    bool IsPlayerTankVisible() const override { return _window->IsPlayerTankVisible; }
    void SetPlayerTankVisible(bool isVisible) override { _window->IsPlayerTankVisible = isVisible; }
    HudElementsState GetCurrentHudElementsState() const { return _window->GetCurrentHudElementsState(); }
    void SetCurrentHudElementsState(HudElementsState state) { _window->SetCurrentHudElementsState(state); }
    void SetTimerActive(bool isActive) override;
    void SetTimerFillAmount(float fillAmount, int currentTime) override;
    void SetNeedShowWeaponsBar(bool isOpen) override {
        _window->GetWeaponBar().SetNeedShowWeaponsBar(isOpen);
    }
    void InitializeWeaponSlots(const std::vector<WeaponBarInfo>& weapons) override {
        _window->GetWeaponBar().InitializeWeaponSlots(weapons);
    }
    void ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel) override {
        _window->ChangeWeaponOn(tank, weaponType, weaponLevel);
    }
    void SetWeaponIcon(const std::string& drawing) override {
        _window->GetWeaponBar().SetWeaponIcon(drawing);
    }
    void EnableFireButtons(bool isEnable) override { _window->EnableFireButtons(isEnable); }
    void EnableDisabledFireButtons(bool isEnable) override;
    void EnableMenuButtons(bool isEnable) override;

protected:
    void CloseAnimationEnd() override;  ///< Also closes GameWindow.
    bool SendsEventOnOpen() const override { return false; }

private:
    struct Aim {
        double time = 0;
        float dragRatio = 0;
        float angle = 0;
    };

    struct HealthBar {
        Ref<Sprite> front;
        Ref<TweenColor> luminescence;
        float shown = 0;
    };

    /// Returns the first free place for an emoji, or the first place if none is free.
    static const EmojiPositionInfo& FindEmojiPosition(const std::vector<EmojiPositionInfo>& places);

    /// Shows the stick for aiming as it looks with or without a finger on it.
    static void OnDownActive(const std::vector<Ref<Sprite>>& sprites,
                             const std::vector<Ref<Sprite>>& backgroundSprites, bool isActive);

    // Put this screen and its parts into GameWindow.
    void Join();
    void JoinTouches();
    void JoinEvents();
    void JoinWeaponBar();
    void JoinStatus();
    void JoinHealthBars();

    void WeaponsBarBackButton_OnClick();

    void UpdateHealthBar(HealthBar& bar) const;

    // Aiming.
    void BackgroundButton_OnDown();
    void BackgroundButton_OnUp();
    void EventsDispatcher_OnTankControl();
    void Remember(double time);
    void MoveStick(Vec2 way) const;

    void ArrangeArrows() const;
    void SetVisibleHudElements(bool isVisible);

    Ref<GameWindow> _window;
    bool _isHUDWasVisible = false;
    std::vector<Aim> _aims;  // The aim before the current drag, and then all aims during the drag.
    std::vector<HealthBar> _healthBars;
};

}
