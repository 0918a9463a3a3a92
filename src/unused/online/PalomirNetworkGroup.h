#pragma once

#include "engine/net/SocketIo.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// What friends have in common who meet before a match, in a lobby or a party: the connection to the server.
/// No window offers that yet, and our server doesn't know it. The socket must outlive it.
class PalomirNetworkGroup : public Component {
    FIELDS(PalomirNetworkGroup, Component)

public:
    void Construct(SocketIo& socket) { _socket = &socket; }

protected:
    /// Writes into the log what the server says, after that text.
    static SocketIo::Handler Note(const char* text);
    static SocketIo::Handler SimpleCallBack() { return Note("SIMPLE CALL BACK: "); }

    SocketIo* _socket = nullptr;
};

}
