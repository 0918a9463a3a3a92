#include "online/WebsocketsManager.h"

#include "engine/device/Journal.h"

namespace GameFlow {

COMPONENT(WebsocketsManager)

void WebsocketsManager::Connect() const {
    Journal::Write("online", "Connect");
}

void WebsocketsManager::Disconnect(bool isUserAction) const {
    Journal::Write("online", "Disconnect", {{"isUserAction", int(isUserAction)}});
}

void WebsocketsManager::SendMatchEvent() const {
    Journal::Write("online", "SendMatchEvent");
}

}
