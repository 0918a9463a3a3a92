/*
 * Builds handlers that log socket messages.
 */
#include "unused/online/PalomirNetworkGroup.h"

#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(PalomirNetworkGroup)

SocketIo::Handler PalomirNetworkGroup::Note(const char* text) {
    // Captures only the pointer, so the text must outlive the handler, as string literals do.
    return [text](const std::string& payload) { CustomDebug::Log(text + payload); };
}

}
