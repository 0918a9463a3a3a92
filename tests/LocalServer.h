#pragma once

#include <string>
#include <sys/types.h>

namespace engine {

/// Runs a script with Node.js as long as the object exists. Installs the package socket.io if it is missing.
/// If there is no network to get the package from, tests have to be skipped.
class LocalServer {
public:
    /// An address without a server. At the usual address, a developer's own match server may be running.
    static constexpr auto Nowhere = "http://127.0.0.1:9";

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
