#pragma once

#include <string>
#include <vector>

namespace engine {

class Store;

/// The messages that the device is to show at some time, also while the game is not running. Here nothing is
/// ever shown, but the plan is kept as a phone would do it: until it is cancelled.
class Notices {
public:
    struct Notice {
        int id = 0;
        long long time = 0;  ///< Seconds since 1970, UTC.
        std::string title;
        std::string text;
    };

    /// How a notice is shown, and what the game reads in the options of the device if it is opened by it.
    struct Look {
        std::string channel;
        std::string smallIcon;
        std::string largeIcon;
        std::string data;
    };

    explicit Notices(Store& store) : _store(store) {}

    /// Names a kind of notices, which the player can silence by itself in the settings of a phone.
    void AddChannel(const std::string& id, const std::string& name, const std::string& description);

    /// Returns the number by which the notice can be cancelled.
    int Schedule(long long time, const std::string& title, const std::string& text, const Look& look = {});
    void Cancel(int id);
    void CancelAll();

    std::vector<Notice> GetPending() const;

private:
    void SetPending(const std::vector<Notice>& notices);

    Store& _store;
};

}
