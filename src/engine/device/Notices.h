#pragma once

#include <string>
#include <vector>

namespace engine {

class Store;

/// Notifications that appear at a given time even if the game isn't running. So far they are only stored.
class Notices {
public:
    struct Notice {
        int id = 0;
        long long time = 0;  ///< When to show the notice, in seconds since 1970, UTC.
        std::string title;
        std::string text;
    };

    struct Look {
        std::string channel;
        std::string smallIcon;
        std::string largeIcon;
        std::string data;  ///< In DeviceOptions::noticeData if the player opens the game with the notice.
    };

    explicit Notices(Store& store) : _store(store) {}

    /// Adds a category of notices, which players can switch off in the settings of the device.
    void AddChannel(const std::string& id, const std::string& name, const std::string& description);

    /// Takes the time in seconds since 1970, UTC. Returns the id for Cancel.
    int Schedule(long long time, const std::string& title, const std::string& text, const Look& look = {});
    void Cancel(int id);
    void CancelAll();

    std::vector<Notice> GetPending() const;

private:
    void SetPending(const std::vector<Notice>& notices);

    Store& _store;
};

}
