#pragma once

#include <cstdint>
#include <deque>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// A line to a server through which both send texts at any time. Ask once a frame for what has come; nothing
/// here ever waits, and a server that sends too much is heard bit by bit.
//
// Its own, because Debian's libcurl leaves sockets out, and libwebsockets wants a loop of its own and as much
// code around it.
class WebSocket {
public:
    enum class State { Connecting, Open, Closed };

    /// The address begins with http:// or https://.
    explicit WebSocket(const std::string& address);
    WebSocket(const WebSocket&) = delete;
    ~WebSocket();

    State GetState() const { return _state; }
    const std::string& GetError() const { return _error; }  ///< Why it closed; empty if one side wanted it.

    /// The next texts from the server, also after it has closed.
    std::vector<std::string> Receive();
    void Send(std::string_view text);

    /// Tells the server and ends.
    void Close();

private:
    class Connection;

    void Shake();
    void SendHandshake();
    void ReadHandshake();
    void ReadFrames();
    bool ReadFrame();
    void SendFrame(int kind, std::string_view content);
    void SendWaiting();
    void Fail(const std::string& error);

    std::unique_ptr<Connection> _connection;
    State _state = State::Connecting;
    bool _isHandshakeSent = false;
    std::string _host;
    std::string _path;
    std::string _expectedAccept;
    std::string _error;
    std::string _breakdown;  // What has happened to the line; there may still be something to read.
    std::string _received;
    std::size_t _understood = 0;         // Of what was received.
    bool _hasMore = false;               // Than one frame of the game should read.
    std::string _message;                // The parts of a text so far.
    std::vector<std::string> _messages;  // Complete.
    std::deque<std::string> _toSend;
    std::size_t _sentOfFirst = 0;
    std::size_t _waiting = 0;  // Bytes to send.
};

}
