#pragma once

#include <algorithm>
#include <functional>
#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// Keeps what is to be called once, when the answer to a question with some name comes.
template<typename T>
class CallbackCache {
public:
    using Callback = std::function<void(const T&)>;

    /// One owner is called once for each key, whatever he adds.
    void AddCallback(const std::string& key, const void* owner, Callback callback) {
        Callbacks& callbacks = _callbacks[key];
        if (std::ranges::find(callbacks, owner, &Entry::first) == callbacks.end())
            callbacks.emplace_back(owner, std::move(callback));
    }

    /// False if nobody waits for it. Who asks again meanwhile waits for the next answer. If a callback
    /// throws, those behind it do so too.
    bool Call(const std::string& key, const T& argument) {
        if (!DoesCallersExist(key))
            return false;
        for (std::size_t left = _callbacks[key].size(); left > 0 && DoesCallersExist(key); --left) {
            Callbacks& waiting = _callbacks[key];
            const Callback callback = std::move(waiting.front().second);
            waiting.erase(waiting.begin());
            if (waiting.empty())
                RemoveAll(key);
            callback(argument);
        }
        return true;
    }

    bool DoesCallersExist(const std::string& key) const { return _callbacks.contains(key); }
    void RemoveAll(const std::string& key) { _callbacks.erase(key); }

private:
    using Entry = std::pair<const void*, Callback>;
    using Callbacks = std::vector<Entry>;
    std::map<std::string, Callbacks> _callbacks;
};

}
