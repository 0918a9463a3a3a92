#include "engine/core/DescribeUnknown.h"
#include "engine/core/Json.h"
#include "engine/core/Log.h"
#include "engine/core/Wait.h"
#include "engine/device/Device.h"
#include "engine/device/Journal.h"
#include "engine/net/Http.h"
#include "services/platform/IRemoteConfigSource.h"
#include "services/remote_config/RemoteConfigSettings.h"

#include <algorithm>
#include <fstream>
#include <sstream>
#include <stdexcept>

namespace GameFlow {

using engine::Task;

namespace {

using Values = IRemoteConfigSource::Values;

// The highest size of the remote settings, in bytes. Reading a longer text would stop the game for a moment.
constexpr std::size_t LongestText = 100'000;

std::optional<std::string> ReadFile(const std::string& path) {
    std::ifstream file(path);
    std::ostringstream text;
    if (!(text << file.rdbuf()))
        return {};
    return text.str();
}

// A misspelled name changes nothing, so only this message tells why.
void CheckName(const std::string& name) {
    const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
    std::vector<std::string> names = {settings.defaultGroupName.key, settings.defaultTestName.key};
    for (const auto& [known, value] : settings.GetDefaultValues())
        names.push_back(known);
    if (std::ranges::find(names, name) == names.end())
        engine::Log::Error("Remote settings: " + engine::DescribeUnknown("name", name, "", names));
}

std::optional<Values> ReadValues(const std::string& text) {
    try {
        if (text.size() > LongestText)
            throw std::length_error("they are longer than " + std::to_string(LongestText) + " bytes");
        const engine::Yaml json = engine::Json::Parse(text);
        if (json.kind != engine::Yaml::Kind::Map)
            throw std::invalid_argument("expected names and values, such as {\"tea\": 3}");
        // Players without a test group get the default one. An empty name would count as a new group.
        const RemoteConfigSettings& settings = RemoteConfigSettings::Instance();
        Values values = {{settings.defaultGroupName.key, settings.defaultGroupName.value},
                         {settings.defaultTestName.key, settings.defaultTestName.value}};
        for (std::size_t i = 0; i + 1 < json.items.size(); i += 2) {
            CheckName(json.items[i].text);
            const engine::Yaml& value = json.items[i + 1];
            const bool isText = value.kind == engine::Yaml::Kind::Text;
            values[json.items[i].text] = isText ? value.text : engine::Json::ToText(value);
        }
        return values;
    } catch (const std::exception& error) {
        engine::Log::Error(std::string("Can't read the remote settings: ") + error.what());
        return {};
    }
}

/// Reads the remote settings from a JSON file like {"battleCountUnlockOnlineMode": 3}. A start option gives
/// its path or web address. Checks again and again whether the file has changed.
class LocalRemoteConfigSource : public IRemoteConfigSource {
public:
    LocalRemoteConfigSource() : _place(engine::Device::Get().options.remoteConfig) {
        if (!_place.empty())
            _watching.Add(Watch());
    }
    ~LocalRemoteConfigSource() override { _watching.Cancel(); }

    Task<std::optional<Values>> Fetch() override {
        engine::Journal::Write("remote-config", "Fetch");
        _text = co_await Read();
        if (!_text && !_place.empty())
            engine::Log::Error("Can't read the remote settings from " + _place);
        co_return _text ? ReadValues(*_text) : std::nullopt;
    }

private:
    bool IsOnWeb() const { return _place.starts_with("http://") || _place.starts_with("https://"); }

    Task<std::optional<std::string>> Read() const {
        std::optional<std::string> text;
        if (IsOnWeb()) {
            const engine::HttpRequest request = {.address = _place, .longestWait = 10};
            const engine::HttpAnswer answer = co_await engine::Http::Send(request);
            if (answer.IsSuccess())
                text = answer.body;
        } else {
            text = ReadFile(_place);
        }
        co_return text;
    }

    Task<> Watch() {
        while (true) {
            co_await engine::RealSeconds(IsOnWeb() ? 60 : 1);
            if (const std::optional<std::string> text = co_await Read(); text && text != _text)
                OnConfigUpdated();
        }
    }

    const std::string _place;
    std::optional<std::string> _text;  // The text of the file when Fetch last read it.
    engine::CancelToken _watching;
};

}

std::shared_ptr<IRemoteConfigSource> IRemoteConfigSource::Create() {
    return std::make_shared<LocalRemoteConfigSource>();
}

}
