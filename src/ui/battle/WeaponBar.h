#pragma once

#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/GameFlow.h"
#include "progress/WeaponBarInfo.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(BonusType)
DECLARE_ENUM(WeaponType)
class AdvancedAnimatedUiWidget;
class SimpleButton;
class Tank;
class WeaponSlot;
class WeaponSlotPool;

/// The button that shows the loaded weapon, and the bar in which the player chooses another one.
class WeaponBar : public Component {
    FIELDS(WeaponBar, Component, weaponSelectButton, weaponSelectTile, weaponIcon, weaponNameLabel,
           shootsCountBackground, shootsCountLabel, weaponSelectNotification, slotPool, weaponsBar,
           weaponsBarBackButton)

public:
    Ref<SimpleButton> weaponSelectButton;
    Ref<Button> weaponSelectTile;
    Ref<Sprite> weaponIcon;
    Ref<Text> weaponNameLabel;
    Ref<SceneObject> shootsCountBackground;
    Ref<Text> shootsCountLabel;
    Ref<SceneObject> weaponSelectNotification;  ///< Marks a weapon that was found, until the bar opens.
    Ref<WeaponSlotPool> slotPool;
    Ref<AdvancedAnimatedUiWidget> weaponsBar;
    Ref<SimpleButton> weaponsBarBackButton;

    std::vector<Ref<WeaponSlot>> WeaponSlots;  ///< In the order of the bar. Those not needed are hidden.

    // Placements: the bar asks for an advertisement when it opens and when it closes.
    const char* openPlacement = CustomAdPlacementType::WeaponSwitchOpen;
    const char* closePlacement = CustomAdPlacementType::WeaponSwitchClose;

    void BeginTurn();  ///< Called when a turn begins, also the opponent's. Updates the weapons.

    bool IsNeedShowWeaponsBar() const { return _isNeedShowWeaponsBar; }
    void SetNeedShowWeaponsBar(bool isOpen);
    void InitializeWeaponSlots(const std::vector<WeaponBarInfo>& inWeaponTypes);

    /// For developers: offers only these weapons for the rest of the match, whatever the tanks have.
    void OfferOnly(const std::vector<WeaponType>& types);

    /// Loads a weapon into the tank. The level -1 stands for the level that this weapon has on the tank.
    void ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel = -1);
    void SetWeaponIcon(const std::string& drawing) { weaponIcon->SetDrawing(drawing); }

    void Construct(engine::SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;
    void OnStart() override;

private:
    void ShowStartList(const std::vector<WeaponType>& types);
    void WeaponSelectButton_OnClick();
    void WeaponsBarBackButton_OnClick();
    void EventsDispatcher_OnWeaponSlotClick(WeaponType type);
    void Tank_OnWeaponChanged(Tank& tank);
    void BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& weapons,
                                  BonusType type);
    void ShowLoadedWeapon(const Tank& tank);
    void AnimateIcon() const;

    engine::SignalBus* _signalBus = nullptr;
    bool _isNeedShowWeaponsBar = false;
    std::vector<WeaponBarInfo> _startAvailableWeapon;  // Weapons that are shown until the first turn.
    bool _keepsStartList = false;  // If true, _startAvailableWeapon is shown during the whole match.
    WeaponType _shownWeapon{};
    Ref<Tank> _lastTank;  // The tank for which the bar was last opened.
};

}
