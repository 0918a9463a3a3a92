#pragma once

#include "battle/EmojiAnimationType.h"
#include "battle/weapons/base/WeaponType.h"
#include "engine/core/Vec2.h"
#include "foundation/SingletonComponent.h"

#include <string>

namespace GameFlow {

class Tank;
struct GiftInfo;

/// Lets buttons and popups tell windows that they do not know what the player did:
///
///     EventsDispatcher::Instance().OnWeaponSlotClick.Add(this, &GameWindow::ChangeWeapon);
///     EventsDispatcher::Instance().CallWeaponSlotClickEvent(type);
class EventsDispatcher : public SingletonComponent<EventsDispatcher> {
    FIELDS(EventsDispatcher, SingletonComponent<EventsDispatcher>)

public:
    // On the way into a match.
    engine::Event<> OnStartLoadGame;
    engine::Event<> OnCancelLoadGame;

    // In the menu.
    engine::Event<bool> OnProposalReload;  ///< Whether it can be clicked.
    engine::Event<> OnProposalOpen;
    engine::Event<> OnDailyMissionClaim;
    engine::Event<> OnDailyMissionCellClaim;
    engine::Event<> TankColliderClick;
    engine::Event<const GiftInfo&> GiftClaimed;
    engine::Event<engine::Vec2> OnChangeGarageTankPosition;
    engine::Event<> VideoFinished;

    // In the shop.
    engine::Event<bool> OnOpenChest;
    engine::Event<> OnOpenFreeChest;
    engine::Event<> OnWeaponMultipleChestsOpened;
    engine::Event<> OnMultipleChestsOpened;
    engine::Event<int> OnPlayGemEffect;
    engine::Event<bool> OnChestShopShowing;
    engine::Event<> OnCardClaimed;
    engine::Event<> OnUpdateShopNotification;

    // In a match.
    engine::Event<Tank*> OnTankNavigationArrowPressed;
    engine::Event<WeaponType> OnWeaponSlotClick;
    engine::Event<> OnMenuButtonPressed;
    engine::Event<> OnTankControl;
    engine::Event<EmojiAnimationType, const std::string&> OnEmojiButtonPressed;
    engine::Event<> OnTutorialPopupClose;

    void StartLoadGame() const { OnStartLoadGame(); }
    void CancelLoadGame() const { OnCancelLoadGame(); }

    void CallProposalReloadEvent(bool value) const { OnProposalReload(value); }
    void CallProposalOpenEvent() const { OnProposalOpen(); }
    void CallDailyMissionClaimEvent() const { OnDailyMissionClaim(); }
    void CallDailyMissionCellClaimEvent() const { OnDailyMissionCellClaim(); }
    void CallTankColliderClickEvent() const { TankColliderClick(); }
    void CallGiftClaimed(const GiftInfo& giftInfo) const { GiftClaimed(giftInfo); }
    void ChangeGarageTankPosition(engine::Vec2 positionTank) const {
        OnChangeGarageTankPosition(positionTank);
    }
    void CallVideoFinishedEvent() const { VideoFinished(); }

    void CallOpenChestEvent(bool value) const { OnOpenChest(value); }
    void CallOpedFreeChest() const { OnOpenFreeChest(); }
    void CallWeaponMultipleChestsOpenedEvent() const { OnWeaponMultipleChestsOpened(); }
    void CallMultipleChestsOpenedEvent() const { OnMultipleChestsOpened(); }
    void CallPlayGemEffectEvent(int value) const { OnPlayGemEffect(value); }
    void CallChestShopShowing(bool value) const { OnChestShopShowing(value); }
    void CallCardClaimedEvent() const { OnCardClaimed(); }
    void UpdateShopNotification() const { OnUpdateShopNotification(); }

    void CallTankNavigationArrowPressed(Tank* value) const { OnTankNavigationArrowPressed(value); }
    void CallWeaponSlotClickEvent(WeaponType type) const { OnWeaponSlotClick(type); }
    void CallMenuButtonPressedEvent() const { OnMenuButtonPressed(); }
    void CallTankControlEvent() const { OnTankControl(); }
    void CallEmojiButtonPressedEvent(EmojiAnimationType type, const std::string& value) const {
        OnEmojiButtonPressed(type, value);
    }
    void TutorialPopupClose() const { OnTutorialPopupClose(); }
};

}
