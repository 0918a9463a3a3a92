#pragma once

#include "engine/net/SocketIo.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Base of lobbies and parties, in which friends meet before a match. Our server doesn't know them yet. The
/// connection to the server has to live longer than this object.
class PalomirNetworkGroup : public Component {
    FIELDS(PalomirNetworkGroup, Component)

public:
    void Construct(SocketIo& socket) { _socket = &socket; }

protected:
    /// Returns a handler that logs this text, followed by the message from the server.
    static SocketIo::Handler Note(const char* text);
    static SocketIo::Handler SimpleCallBack() { return Note("SIMPLE CALL BACK: "); }

    SocketIo* _socket = nullptr;
};

}
