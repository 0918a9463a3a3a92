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

    explicit Notices(Store& store) : _store(store) {}

    /// Returns the number by which the notice can be cancelled.
    int Schedule(long long time, const std::string& title, const std::string& text);
    void Cancel(int id);
    void CancelAll();

    std::vector<Notice> GetPending() const;

private:
    void SetPending(const std::vector<Notice>& notices);

    Store& _store;
};

}
