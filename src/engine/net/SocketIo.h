#pragma once

#include "engine/core/Json.h"
#include "engine/core/Task.h"

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>

namespace engine {

class WebSocket;

/// A connection to a socket.io server, through which both sides send events with names:
///
///     SocketIo socket("http://example.com:4000/socket.io/?deviceId=7");
///     socket.On("act", [this](const std::string& payload) { ... });  // ["act",{"key":3}]
///     socket.Emit("match", info);
///
/// Connects by itself, and again whenever the connection is lost. That raises events too: "connect",
/// "disconnect", "connect_error", "reconnecting", "reconnect_attempt", "reconnect", and "error" if a handler
/// throws. The payload gives the reason, if there is one.
class SocketIo {
public:
    using Handler = std::function<void(const std::string& payload)>;

    /// Objects that handlers use must live longer than the socket, or call Close before they are destroyed.
    explicit SocketIo(std::string address);
    SocketIo(const SocketIo&) = delete;
    ~SocketIo();

    /// The handler gets the whole event as the server has written it, including the name.
    void On(const std::string& event, Handler handler) { _handlers[event].push_back(std::move(handler)); }

    /// Arguments are records with FIELDS or plain values. Does nothing without a connection.
    template<typename... Arguments>
    void Emit(const std::string& event, const Arguments&... arguments) {
        Send(event, {Write(arguments)...}, {});
    }

    /// Like Emit, with a handler for the server's answer.
    template<typename... Arguments>
    void EmitWithAnswer(Handler onAnswer, const std::string& event, const Arguments&... arguments) {
        Send(event, {Write(arguments)...}, std::move(onAnswer));
    }

    /// Like Emit, with any number of arguments. Without onAnswer the server isn't asked for an answer.
    void Send(const std::string& event, std::vector<Yaml> arguments, Handler onAnswer);

    /// Converts the name and the arguments of an event to the text that is sent. Can be replaced.
    std::function<std::string(const std::vector<Yaml>&)> encode = &Json::Serialize<std::vector<Yaml>>;

    bool IsConnected() const { return _isConnected; }

    void Open();
    void Close();  ///< Ends the connection until Open is called, and removes all handlers.

private:
    Task<> Run();
    void Advance();
    void Read(const std::string& packet);
    void ReadMessage(std::string_view message);
    /// The reason is a copy, because the original may belong to the socket, which is destroyed.
    void Lose(std::string reason);
    void Raise(const std::string& event, const std::string& payload = {});
    void Call(const Handler& handler, const std::string& event, const std::string& payload);

    std::string _address;
    std::unique_ptr<WebSocket> _socket;
    std::map<std::string, std::vector<Handler>> _handlers;
    std::map<int, Handler> _answerHandlers;
    int _lastQuestion = 0;  // The number of the latest event that asked for an answer.
    bool _isOpen = true;
    bool _isConnected = false;
    int _failedAttempts = 0;      // Since the latest connection.
    double _nextAttempt = 0;      // When to connect again, in seconds of a steady clock.
    double _lastMessageTime = 0;  // On the same clock.
    double _longestSilence = 0;   // Seconds after which the connection counts as lost.
    Task<> _running;
};

}
