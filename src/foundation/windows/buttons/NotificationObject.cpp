/*
 * Shows at most one of the two badges: without state both are hidden, otherwise withEffect picks
 * the one to show.
 */
#include "foundation/windows/buttons/NotificationObject.h"

namespace GameFlow {

COMPONENT(NotificationObject)

void NotificationObject::SetStateNotification(bool state, bool withEffect) {
    staticNotificationObject->SetActive(state && !withEffect);
    particleObject->SetActive(state && withEffect);
}

}
