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

/// Talks with a socket.io server in events with names:
///
///     SocketIo socket("http://example.com:4000/socket.io/?deviceId=7");
///     socket.On("act", [this](const std::string& payload) { ... });  // ["act",{"key":3}]
///     socket.Emit("match", info);
///
/// It connects by itself, and again whenever it loses the server. That is told by events too: "connect",
/// "disconnect", "connect_error", "reconnecting", "reconnect_attempt", "reconnect", and "error" if a handler
/// fails. Their payload says why.
class SocketIo {
public:
    using Handler = std::function<void(const std::string& payload)>;

    /// Whoever listens to an event must outlive the socket, or Close it.
    explicit SocketIo(std::string address);
    SocketIo(const SocketIo&) = delete;
    ~SocketIo();

    /// Handlers get the event as the server has written it, with its name.
    void On(const std::string& event, Handler handler) { _handlers[event].push_back(std::move(handler)); }

    /// Arguments are records with FIELDS or plain values. Without a connection nothing is sent.
    template<typename... Arguments>
    void Emit(const std::string& event, const Arguments&... arguments) {
        Send(event, {Write(arguments)...}, {});
    }

    /// The same, with a handler for what the server answers.
    template<typename... Arguments>
    void EmitAndHear(Handler onAnswer, const std::string& event, const Arguments&... arguments) {
        Send(event, {Write(arguments)...}, std::move(onAnswer));
    }

    /// The same with any number of arguments.
    void Send(const std::string& event, std::vector<Yaml> arguments, Handler onAnswer);

    /// How the name and the arguments of an event become one text.
    std::function<std::string(const std::vector<Yaml>&)> encode = &Json::Serialize<std::vector<Yaml>>;

    bool IsConnected() const { return _isConnected; }

    void Open();
    void Close();  ///< Until it is opened again, and forgets all handlers.

private:
    Task<> Run();
    void Advance();
    void Read(const std::string& packet);
    void ReadMessage(std::string_view message);
    void Lose(std::string reason);  ///< Not by reference: it may belong to the socket.
    void Raise(const std::string& event, const std::string& payload = {});
    void Call(const Handler& handler, const std::string& event, const std::string& payload);

    std::string _address;
    std::unique_ptr<WebSocket> _socket;
    std::map<std::string, std::vector<Handler>> _handlers;
    std::map<int, Handler> _answerHandlers;
    int _lastQuestion = 0;
    bool _isOpen = true;
    bool _isConnected = false;
    int _failedAttempts = 0;     // Since the last connection.
    double _nextAttempt = 0;     // Seconds of the clock below.
    double _lastSign = 0;        // Of the server.
    double _longestSilence = 0;  // Seconds, then the server is gone.
    Task<> _running;
};

}
