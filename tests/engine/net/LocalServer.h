#pragma once

#include <string>
#include <sys/types.h>

namespace engine {

/// Runs server.js as long as a test needs it. Node and its package socket.io are installed when they are
/// needed first; without them, or a network to get them from, tests are to be skipped.
class LocalServer {
public:
    LocalServer();
    LocalServer(const LocalServer&) = delete;
    ~LocalServer();

    bool IsRunning() const { return !_port.empty(); }
    bool HasSockets() const { return _hasSockets; }
    std::string GetAddress() const { return "http://127.0.0.1:" + _port; }

private:
    pid_t _process = 0;
    int _input = -1;
    std::string _port;
    bool _hasSockets = false;
};

}
