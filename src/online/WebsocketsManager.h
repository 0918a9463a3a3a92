#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// The one connection to the server for matches against others. There is no such server yet: it never
/// connects, and whoever asks hears so at once.
class WebsocketsManager : public SingletonComponent<WebsocketsManager> {
    FIELDS(WebsocketsManager, SingletonComponent<WebsocketsManager>)

public:
    bool IsConnecting() const { return false; }  ///< Whether messages arrive.
    void Connect() const;
    void Disconnect(bool isUserAction) const;

    /// Asks for an opponent.
    void SendMatchEvent() const;
};

}
