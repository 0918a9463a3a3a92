#pragma once

#include <cstdint>
#include <deque>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// A connection through which both sides can send texts at any time. Call Receive once a frame. No function
/// waits, and if the server sends a lot, it is read in several frames. Debian 12's libcurl has no WebSockets,
/// and libwebsockets would need an event loop of its own and about as much code as this class.
class WebSocket {
public:
    enum class State { Connecting, Open, Closed };

    /// Connects to an address that begins with http:// or https://.
    explicit WebSocket(const std::string& address);
    WebSocket(const WebSocket&) = delete;
    ~WebSocket();

    State GetState() const { return _state; }
    /// Why the connection failed. Empty if one side has closed it.
    const std::string& GetError() const { return _error; }

    /// Returns the next texts from the server, including those that came just before the connection closed.
    std::vector<std::string> Receive();
    void Send(std::string_view text);

    void Close();

private:
    class Connection;

    void AdvanceHandshake();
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
    std::string _connectionError;  // Why the connection is broken. Data that came before can still be read.
    std::string _received;
    std::size_t _handledSize = 0;  // Bytes in _received that have been handled.
    // If true, _received contains WebSocket frames for the next frame of the game.
    bool _hasMore = false;
    std::string _message;                // The beginning of a text that hasn't arrived completely.
    std::vector<std::string> _messages;  // Complete texts, which Receive returns.
    std::deque<std::string> _toSend;
    std::size_t _sentOfFirst = 0;  // Bytes sent of the first item of _toSend.
    std::size_t _waiting = 0;      // Bytes in _toSend that are not sent yet.
};

}
