#pragma once

#include <string>
#include <variant>

namespace GameFlow {

/// A setting that can be tuned from afar, and the name under which others know it:
///
///     {"hoursNextPopupRateUs", &hoursNextPopupRateUs}
class RemoteConfigAttribute {
public:
    using Member = std::variant<int*, float*, bool*, std::string*>;

    /// No setting of the game means anything below zero or beyond this.
    static constexpr int LargestNumber = 1'000'000;

    RemoteConfigAttribute(std::string keyName, Member member)
        : _keyName(std::move(keyName)), _member(member) {}

    const std::string& GetKeyName() const { return _keyName; }

    std::string GetText() const;

    /// False if the text means nothing for this setting, which stays as it is then.
    bool SetText(const std::string& text) const;

private:
    std::string _keyName;
    Member _member;
};

}
