/*
 * Gathers events as public members of one shared object, so that the code raising an event and the
 * code reacting to it depend only on this class. Each method for raising passes its arguments
 * unchanged to one event and does nothing else: it keeps no state, checks no argument and returns
 * no result. A listener has to be added before the call to be told of it.
 */
#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Vec2.h"
#include "foundation/SingletonComponent.h"

#include <string>

namespace GameFlow {

// Declarations are enough here, because the events only pass these types on. Code that looks
// inside a Tank or a GiftInfo has to include its definition.
DECLARE_ENUM(EmojiAnimationType)
DECLARE_ENUM(WeaponType)
class Tank;
struct GiftInfo;

/// Events for the whole game. The buttons and popups that raise them needn't know the windows that react:
///
///     EventsDispatcher::Instance().OnWeaponSlotClick.Add(this, &GameWindow::ChangeWeapon);
///     EventsDispatcher::Instance().CallWeaponSlotClickEvent(type);
class EventsDispatcher : public SingletonComponent<EventsDispatcher> {
    FIELDS(EventsDispatcher, SingletonComponent<EventsDispatcher>)

public:
    // Events of a match that is loading.
    Event<> OnStartLoadGame;
    Event<> OnCancelLoadGame;

    // Events of the main menu.
    Event<bool> OnProposalReload;  ///< The special offers have changed. Passes whether they can be clicked.
    Event<> OnProposalOpen;
    Event<> OnDailyMissionClaim;
    Event<> OnDailyMissionCellClaim;
    Event<> TankColliderClick;
    Event<const GiftInfo&> GiftClaimed;
    Event<Vec2> OnChangeGarageTankPosition;
    Event<> VideoFinished;

    // Events of the shop.
    Event<bool> OnOpenChest;  ///< Has no listeners, like OnPlayGemEffect and OnChestShopShowing.
    Event<> OnOpenFreeChest;
    Event<> OnWeaponMultipleChestsOpened;
    Event<> OnMultipleChestsOpened;
    Event<int> OnPlayGemEffect;
    Event<bool> OnChestShopShowing;
    Event<> OnCardClaimed;
    Event<> OnUpdateShopNotification;

    // Events of a match.
    Event<Tank*> OnTankNavigationArrowPressed;
    Event<WeaponType> OnWeaponSlotClick;
    Event<> OnMenuButtonPressed;
    Event<> OnTankControl;
    Event<EmojiAnimationType, const std::string&> OnEmojiButtonPressed;
    Event<> OnTutorialPopupClose;

    void StartLoadGame() const { OnStartLoadGame(); }
    // Only announces the cancellation. Stopping the load is up to the listeners.
    void CancelLoadGame() const { OnCancelLoadGame(); }

    void CallProposalReloadEvent(bool value) const { OnProposalReload(value); }
    void CallProposalOpenEvent() const { OnProposalOpen(); }
    void CallDailyMissionClaimEvent() const { OnDailyMissionClaim(); }
    // Independent of CallDailyMissionClaimEvent: neither method raises the event of the other.
    void CallDailyMissionCellClaimEvent() const { OnDailyMissionCellClaim(); }
    void CallTankColliderClickEvent() const { TankColliderClick(); }
    // The gift is passed by reference and belongs to the caller. A listener that needs it after
    // the call should keep a copy.
    void CallGiftClaimed(const GiftInfo& giftInfo) const { GiftClaimed(giftInfo); }
    void ChangeGarageTankPosition(Vec2 positionTank) const { OnChangeGarageTankPosition(positionTank); }
    void CallVideoFinishedEvent() const { VideoFinished(); }

    void CallOpenChestEvent(bool value) const { OnOpenChest(value); }
    void CallOpedFreeChest() const { OnOpenFreeChest(); }
    // Doesn't raise OnMultipleChestsOpened as well. Code that needs both events has to call both
    // methods.
    void CallWeaponMultipleChestsOpenedEvent() const { OnWeaponMultipleChestsOpened(); }
    void CallMultipleChestsOpenedEvent() const { OnMultipleChestsOpened(); }
    void CallPlayGemEffectEvent(int value) const { OnPlayGemEffect(value); }
    void CallChestShopShowing(bool value) const { OnChestShopShowing(value); }
    void CallCardClaimedEvent() const { OnCardClaimed(); }
    void UpdateShopNotification() const { OnUpdateShopNotification(); }

    // The pointer is passed on without a test for null and without taking ownership of the tank.
    void CallTankNavigationArrowPressed(Tank* value) const { OnTankNavigationArrowPressed(value); }
    void CallWeaponSlotClickEvent(WeaponType type) const { OnWeaponSlotClick(type); }
    void CallMenuButtonPressedEvent() const { OnMenuButtonPressed(); }
    void CallTankControlEvent() const { OnTankControl(); }
    // As with GiftClaimed, the text is a reference to the caller's string, which may be gone once
    // the call has returned.
    void CallEmojiButtonPressedEvent(EmojiAnimationType type, const std::string& value) const {
        OnEmojiButtonPressed(type, value);
    }
    void TutorialPopupClose() const { OnTutorialPopupClose(); }
};

}
