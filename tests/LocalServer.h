#pragma once

#include <string>
#include <sys/types.h>

namespace engine {

/// Runs a script of Node as long as a test needs it. Node's package socket.io is installed when it is needed
/// first; without it, or a network to get it from, tests are to be skipped.
class LocalServer {
public:
    explicit LocalServer(const std::string& script = "local-server.js");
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
