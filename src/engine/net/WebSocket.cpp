#include "engine/net/WebSocket.h"

#include "engine/core/Base64.h"
#include "engine/core/Digest.h"
#include "engine/net/Connect.h"

#include <array>
#include <curl/curl.h>
#include <random>

namespace engine {

namespace {

/// The kinds of WebSocket frames. Kinds below Closing are texts or the beginning, middle or end of a text.
enum FrameKind { TextFrame = 1, Closing = 8, Ping = 9, Pong = 10 };

constexpr std::size_t LongestMessage = 16 << 20;

// Limits for what is read from the server in one frame of the game.
constexpr std::size_t MostBytes = 1 << 20;
constexpr int MostFrames = 200;

/// Returns what a server has to answer to a key, to show that it understands the WebSocket protocol.
std::string GetAccept(const std::string& key) {
    return ToBase64(GetDigestBytes(DigestKind::Sha1, key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11"));
}

std::string GetHeader(const std::string& answer, const std::string& name) {
    for (std::size_t line = answer.find("\r\n"); line != std::string::npos;
         line = answer.find("\r\n", line + 2)) {
        const std::size_t value = line + 2 + name.size() + 1;
        if (value < answer.size() && answer[value - 1] == ':' &&
            curl_strnequal(answer.c_str() + line + 2, name.c_str(), name.size())) {
            const std::size_t begin = answer.find_first_not_of(' ', value);
            return answer.substr(begin, answer.find("\r\n", begin) - begin);
        }
    }
    return {};
}

std::uint32_t GetRandomNumber() {
    static std::mt19937 generator{std::random_device()()};
    return std::uint32_t(generator());
}

}

/// The TCP connection under the WebSocket protocol, which sends and receives plain bytes.
class WebSocket::Connection {
public:
    explicit Connection(const std::string& address) {
        engine::Connect(_handle, address, 20);
        curl_easy_setopt(_handle, CURLOPT_CONNECT_ONLY, 1L);
        // Otherwise an encrypted connection to many proxies would use HTTP/2, which has another handshake.
        curl_easy_setopt(_handle, CURLOPT_HTTP_VERSION, long(CURL_HTTP_VERSION_1_1));
        curl_multi_add_handle(_multi, _handle);
    }
    Connection(const Connection&) = delete;
    ~Connection() {
        curl_multi_remove_handle(_multi, _handle);
        curl_easy_cleanup(_handle);
        curl_multi_cleanup(_multi);
    }

    /// Returns whether the connection was made, or nothing while it is still being made.
    std::optional<CURLcode> GetResult() {
        int count = 0;
        curl_multi_perform(_multi, &count);
        if (const CURLMsg* message = curl_multi_info_read(_multi, &count))
            _result = message->data.result;
        return _result;
    }

    CURLcode Send(std::string_view bytes, std::size_t& sent) {
        return curl_easy_send(_handle, bytes.data(), bytes.size(), &sent);
    }

    /// Appends the bytes that have arrived to a text, but not much more than MostBytes at once.
    CURLcode Receive(std::string& bytes) {
        std::array<char, 16384> buffer;
        for (const std::size_t end = bytes.size() + MostBytes; bytes.size() < end;) {
            std::size_t count = 0;
            const CURLcode result = curl_easy_recv(_handle, buffer.data(), buffer.size(), &count);
            if (result == CURLE_AGAIN)
                return CURLE_OK;
            if (result != CURLE_OK || count == 0)
                return result == CURLE_OK ? CURLE_GOT_NOTHING : result;
            bytes.append(buffer.data(), count);
        }
        return CURLE_OK;
    }

private:
    CURLM* _multi = curl_multi_init();
    CURL* _handle = curl_easy_init();
    std::optional<CURLcode> _result;
};

WebSocket::WebSocket(const std::string& address) : _connection(std::make_unique<Connection>(address)) {
    const std::size_t host = address.find("://") + 3;
    const std::size_t path = std::min(address.find('/', host), address.size());
    _host = address.substr(host, path - host);
    _path = path < address.size() ? address.substr(path) : "/";
}

WebSocket::~WebSocket() = default;

std::vector<std::string> WebSocket::Receive() {
    if (_state == State::Connecting)
        AdvanceHandshake();
    if (_state == State::Open)
        ReadFrames();
    return std::exchange(_messages, {});
}

void WebSocket::Send(std::string_view text) {
    if (_state == State::Open)
        SendFrame(TextFrame, text);
}

void WebSocket::Close() {
    if (_state == State::Open)
        SendFrame(Closing, {});
    _state = State::Closed;
}

void WebSocket::AdvanceHandshake() {
    if (!_isHandshakeSent) {
        const auto result = _connection->GetResult();
        if (!result)
            return;
        if (*result != CURLE_OK)
            return Fail(curl_easy_strerror(*result));
        SendHandshake();
    }
    SendWaiting();
    const CURLcode result = _connection->Receive(_received);
    ReadHandshake();
    if (result != CURLE_OK)
        _connectionError = curl_easy_strerror(result);
    if (result != CURLE_OK && _state == State::Connecting)
        Fail(_connectionError);
}

// Receives nothing new until everything that was received before is handled.
void WebSocket::ReadFrames() {
    SendWaiting();
    if (!_hasMore && _connectionError.empty())
        if (const CURLcode result = _connection->Receive(_received); result != CURLE_OK)
            _connectionError = curl_easy_strerror(result);
    int count = 0;
    while (count < MostFrames && _state == State::Open && ReadFrame())
        ++count;
    _received.erase(0, std::exchange(_handledSize, 0));
    _hasMore = count == MostFrames;
    if (!_hasMore && !_connectionError.empty() && _state == State::Open)
        Fail(_connectionError);
}

void WebSocket::SendHandshake() {
    std::string bytes(16, '\0');
    for (char& byte : bytes)
        byte = char(GetRandomNumber());
    const std::string key = ToBase64(bytes);
    _expectedAccept = GetAccept(key);
    _toSend.push_back("GET " + _path + " HTTP/1.1\r\nHost: " + _host +
                      "\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Version: 13\r\n"
                      "Sec-WebSocket-Key: " +
                      key + "\r\n\r\n");
    _isHandshakeSent = true;
}

void WebSocket::ReadHandshake() {
    const std::size_t end = _received.find("\r\n\r\n");
    if (end == std::string::npos) {
        if (_received.size() > 65536)
            Fail("The answer to the handshake is too long");
        return;
    }
    const std::string answer = _received.substr(0, end + 2);
    _received.erase(0, end + 4);
    if (!answer.starts_with("HTTP/1.1 101") || GetHeader(answer, "Sec-WebSocket-Accept") != _expectedAccept)
        return Fail("The server answers " + answer.substr(0, answer.find("\r\n")));
    _state = State::Open;
}

// Returns false if no frame has arrived completely. The first two bytes contain the kind and the length. Long
// frames have two or eight further bytes for the length.
bool WebSocket::ReadFrame() {
    const std::string_view received = std::string_view(_received).substr(_handledSize);
    const auto byteAt = [received](std::size_t index) { return std::uint8_t(received[index]); };
    if (received.size() < 2)
        return false;
    const bool isLast = byteAt(0) & 0x80;
    const int kind = byteAt(0) & 0x0F;
    std::uint64_t length = byteAt(1) & 0x7F;
    const std::size_t extra = length == 126 ? 2 : length == 127 ? 8 : 0;
    const std::size_t begin = 2 + extra;
    if (received.size() < begin)
        return false;
    if (extra)
        length = 0;
    for (std::size_t i = 2; i < begin; ++i)
        length = length << 8 | byteAt(i);
    if (byteAt(1) & 0x80 || length > LongestMessage - _message.size()) {
        Fail("The server has sent an invalid frame");
        return false;
    }
    if (received.size() < begin + length)
        return false;
    const std::string_view content = received.substr(begin, length);
    _handledSize += begin + length;

    if (kind == Ping)
        SendFrame(Pong, content);
    if (kind == Closing)
        Close();
    if (kind >= Closing)
        return true;
    _message += content;
    if (isLast)
        _messages.push_back(std::exchange(_message, {}));
    return true;
}

// Everything that a client sends is masked, so that proxies on the way don't mistake it for something else.
void WebSocket::SendFrame(int kind, std::string_view content) {
    std::string frame = {char(0x80 | kind)};
    const std::size_t size = content.size();
    const int extra = size < 126 ? 0 : size < 65536 ? 2 : 8;
    frame += char(0x80 | (extra == 0 ? size : extra == 2 ? 126 : 127));
    for (int i = extra - 1; i >= 0; --i)
        frame += char(size >> 8 * i);
    const std::uint32_t mask = GetRandomNumber();
    const auto maskAt = [mask](std::size_t index) { return char(mask >> 8 * (index % 4)); };
    for (std::size_t i = 0; i < 4; ++i)
        frame += maskAt(i);
    for (std::size_t i = 0; i < size; ++i)
        frame += char(content[i] ^ maskAt(i));
    _waiting += frame.size();
    _toSend.push_back(std::move(frame));
    SendWaiting();
    if (_waiting > LongestMessage && _state == State::Open)
        Fail("The server does not receive what is sent");
}

// libcurl needs the same address for the next attempt, so a frame stays in place until it is sent completely.
void WebSocket::SendWaiting() {
    while (!_toSend.empty()) {
        std::size_t sent = 0;
        const std::string_view rest = std::string_view(_toSend.front()).substr(_sentOfFirst);
        const CURLcode result = _connection->Send(rest, sent);
        if (result == CURLE_AGAIN)
            return;
        if (result != CURLE_OK)
            return Fail(curl_easy_strerror(result));
        _sentOfFirst += sent;
        _waiting -= std::min(sent, _waiting);
        if (sent == rest.size()) {
            _toSend.pop_front();
            _sentOfFirst = 0;
        }
    }
}

void WebSocket::Fail(const std::string& error) {
    _state = State::Closed;
    _error = error;
}

}
