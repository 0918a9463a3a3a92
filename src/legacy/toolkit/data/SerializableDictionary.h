#pragma once

#include "foundation/CustomDebug.h"

#include <map>
#include <optional>
#include <vector>

namespace GameFlow {

template<typename Key, typename Value>
class SerializablePairBase {
public:
    virtual ~SerializablePairBase() = default;
    virtual const Key& GetPairKey() const = 0;
    virtual void SetPairKey(const Key& key) = 0;
    virtual const Value& GetPairValue() const = 0;
    virtual void SetPairValue(const Value& value) = 0;
};

template<typename Key, typename Value>
struct SerializablePair : SerializablePairBase<Key, Value> {
    FIELDS(SerializablePair, void, pairKey, pairValue)

    Key pairKey{};
    Value pairValue{};

    SerializablePair() = default;
    SerializablePair(const Key& key, const Value& value) : pairKey(key), pairValue(value) {}
    const Key& GetPairKey() const override { return pairKey; }
    void SetPairKey(const Key& key) override { pairKey = key; }
    const Value& GetPairValue() const override { return pairValue; }
    void SetPairValue(const Value& value) override { pairValue = value; }
};

/// A table that designers write as a list of pairs:
///
///     SerializableDictionary<std::string, SpriteSliceBorders> borders;
///     if (const SpriteSliceBorders* found = borders.TryGetValue("panel")) ...
///
/// If a key occurs several times, logs an error, and the last value counts.
template<typename Key, typename Value>
struct SerializableDictionary {
    FIELDS(SerializableDictionary, void, pairData)

    using Pair = SerializablePair<Key, Value>;
    std::vector<Pair> pairData;

    int GetCount() const { return int(pairData.size()); }

    /// Built in the first call. Later changes of pairData have no effect.
    const std::map<Key, Value>& GetCachedDictionary() const {
        if (_cachedDictionary)
            return *_cachedDictionary;
        _cachedDictionary.emplace();
        for (const Pair& pair : pairData)
            if (!_cachedDictionary->insert_or_assign(pair.pairKey, pair.pairValue).second)
                CustomDebug::LogError("Duplicate keys in serializable dicitonary");
        return *_cachedDictionary;
    }

    /// Null if the key doesn't exist.
    const Value* TryGetValue(const Key& key) const {
        const auto found = GetCachedDictionary().find(key);
        return found == GetCachedDictionary().end() ? nullptr : &found->second;
    }

    /// Returns the index of the last pair with this key, or -1.
    int TryGetIndexOfKey(const Key& key) const {
        int index = GetCount() - 1;
        while (index >= 0 && pairData[std::size_t(index)].pairKey != key)
            --index;
        return index;
    }

private:
    mutable std::optional<std::map<Key, Value>> _cachedDictionary;
};

}
