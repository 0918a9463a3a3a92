#pragma once

#include <cstdint>
#include <deque>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

/// A line to a server through which both send texts at any time. Ask once a frame for what has come; nothing
/// here ever waits.
class WebSocket {
public:
    enum class State { Connecting, Open, Closed };

    /// The address begins with http:// or https://.
    explicit WebSocket(const std::string& address);
    WebSocket(const WebSocket&) = delete;
    ~WebSocket();

    State GetState() const { return _state; }
    const std::string& GetError() const { return _error; }  ///< Why it closed; empty if one side wanted it.

    /// The next text from the server, if there is one.
    std::optional<std::string> Receive();
    void Send(std::string_view text);

    /// Tells the server and ends.
    void Close();

private:
    class Connection;

    void Advance();
    void SendHandshake();
    void ReadHandshake();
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
    std::string _received;              // Not yet understood.
    std::string _message;               // The parts of a text so far.
    std::deque<std::string> _messages;  // Complete.
    std::deque<std::string> _toSend;
    std::size_t _sentOfFirst = 0;
};

}
