#include "engine/net/SocketIo.h"

#include "engine/core/Log.h"
#include "engine/core/Wait.h"
#include "engine/net/WebSocket.h"

#include <algorithm>
#include <charconv>
#include <chrono>
#include <random>

namespace engine {

namespace {

// Seconds until the next attempt to connect. They grow with each attempt, and are partly random, so that
// players who have lost the same server don't all come back at once.
constexpr double ShortestPause = 1;
constexpr double LongestPause = 5;

constexpr double LongestConnect = 20;

// Not the clock of the game: that stands still while the game is out of sight, but the server doesn't wait.
double GetSeconds() {
    return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}

/// Removes the number at the beginning of a text and returns it.
std::optional<int> TakeNumber(std::string_view& text) {
    int number = 0;
    const auto end = std::from_chars(text.data(), text.data() + text.size(), number).ptr;
    if (end == text.data())
        return {};
    text.remove_prefix(std::size_t(end - text.data()));
    return number;
}

/// Returns seconds: the interval between the server's pings, plus the time that it allows for an answer.
double GetLongestSilence(std::string_view welcome) {
    const Yaml values = Json::Parse(welcome);
    double milliseconds = 0;
    for (const char* name : {"pingInterval", "pingTimeout"})
        if (const Yaml* value = values.Find(name))
            milliseconds += std::atof(value->text.c_str());
    return std::clamp(milliseconds / 1000, 1.0, 300.0);
}

/// Returns the name of an event from a payload like ["name",...].
std::string GetEventName(std::string_view payload) {
    if (!payload.starts_with("[\""))
        return {};
    payload.remove_prefix(2);
    return std::string(payload.substr(0, payload.find('"')));
}

}

SocketIo::SocketIo(std::string address) : _address(std::move(address)), _running(Run()) {}

SocketIo::~SocketIo() {
    _running.Stop();
}

Task<> SocketIo::Run() {
    for (;;) {
        Advance();
        co_await NextFrame();
    }
}

void SocketIo::Open() {
    _isOpen = true;
    _failedAttempts = 0;
    _nextAttempt = 0;
}

void SocketIo::Close() {
    _isOpen = false;
    if (_isConnected) {
        _socket->Send("41");
        _socket->Close();
    }
    if (std::exchange(_isConnected, false))
        Raise("disconnect", "io client disconnect");
    _socket = nullptr;
    _handlers.clear();
    _answerHandlers.clear();
}

// Handlers may close the socket or open it again, so _socket is checked again after each packet.
void SocketIo::Advance() {
    if (!_socket) {
        if (!_isOpen || GetSeconds() < _nextAttempt)
            return;
        if (_failedAttempts > 0) {
            Raise("reconnect_attempt");
            Raise("reconnecting");
        }
        const char* const separator = _address.find('?') == std::string::npos ? "?" : "&";
        _socket = std::make_unique<WebSocket>(_address + separator + "EIO=4&transport=websocket");
        _lastMessageTime = GetSeconds();
        _longestSilence = LongestConnect;
    }
    for (const std::string& packet : _socket->Receive()) {
        if (!_socket)
            return;
        _lastMessageTime = GetSeconds();
        try {
            Read(packet);
        } catch (const std::exception& error) {
            Lose(error.what());
        }
    }
    if (_socket && _socket->GetState() == WebSocket::State::Closed)
        Lose(_socket->GetError());
    else if (_socket && GetSeconds() - _lastMessageTime > _longestSilence)
        Lose("The server has stopped answering");
}

// The first digit of a packet is its type: 0 opens the connection, 2 is a ping, and 4 is a message.
void SocketIo::Read(const std::string& packet) {
    const std::string_view content = std::string_view(packet).substr(std::min<std::size_t>(packet.size(), 1));
    switch (packet.empty() ? '\0' : packet.front()) {
        case '0':
            _longestSilence = GetLongestSilence(content);
            return _socket->Send("40");
        case '2':
            return _socket->Send("3");
        case '4':
            return ReadMessage(content);
    }
}

// The first digit is the type: 0 connected, 1 disconnected, 2 event, 3 answer, 4 error.
void SocketIo::ReadMessage(std::string_view message) {
    const char kind = message.empty() ? '\0' : message.front();
    message.remove_prefix(std::min<std::size_t>(message.size(), 1));
    if (kind == '0') {
        _isConnected = true;
        if (std::exchange(_failedAttempts, 0) > 0)
            Raise("reconnect");
        return Raise("connect");
    }
    if (kind == '1')
        return Lose("io server disconnect");
    if (kind == '4')
        return Raise("connect_error", std::string(message));

    const std::optional<int> question = TakeNumber(message);
    const std::string payload(message);
    if (kind == '2')
        Raise(GetEventName(payload), payload);
    if (kind == '3' && question)
        if (const auto answer = _answerHandlers.extract(*question))
            Call(answer.mapped(), "answer", payload);
}

void SocketIo::Lose(std::string reason) {
    _socket = nullptr;
    _answerHandlers.clear();
    const double pause = std::min(ShortestPause * (1 << std::min(_failedAttempts, 3)), LongestPause);
    ++_failedAttempts;
    _nextAttempt = GetSeconds() + pause * (0.5 + std::random_device()() / 4294967296.0);
    Raise(std::exchange(_isConnected, false) ? "disconnect" : "connect_error", reason);
}

void SocketIo::Send(const std::string& event, std::vector<Yaml> arguments, Handler onAnswer) {
    if (!_isConnected)
        return;
    std::string packet = "42";
    if (onAnswer) {
        packet += std::to_string(++_lastQuestion);
        _answerHandlers[_lastQuestion] = std::move(onAnswer);
    }
    arguments.insert(arguments.begin(), Yaml::FromText(event));
    _socket->Send(packet + encode(arguments));
}

void SocketIo::Raise(const std::string& event, const std::string& payload) {
    const auto found = _handlers.find(event);
    if (found == _handlers.end())
        return;
    for (const Handler& handler : std::vector(found->second))
        Call(handler, event, payload);
}

// An error in the handler must not end the connection.
void SocketIo::Call(const Handler& handler, const std::string& event, const std::string& payload) {
    try {
        handler(payload);
    } catch (const std::exception& error) {
        Log::Error("A handler of the socket event " + event + " failed: " + error.what());
        if (event != "error")
            Raise("error", error.what());
    }
}

}
