#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "foundation/AssetSingleton.h"

#include <compare>
#include <stdexcept>
#include <string>
#include <vector>

namespace GameFlow {

/// Whether the game may be played at all; whoever runs it could close it from afar.
struct RemoteAvailabilityAbTestData {
    bool IsApplicationEnabled = true;
};

/// The number of an operating system, like 14.5 or 14.5.1.
struct SystemVersion {
    std::vector<int> numbers;

    /// Throws if the text is none.
    static SystemVersion Parse(const std::string& text);
    std::string ToText() const;
    auto operator<=>(const SystemVersion&) const = default;
};

/// Newer phones ask by themselves whether a game may follow the player; on older ones the game has to ask.
class AbTestPopupData {
public:
    static constexpr auto DefaultTargetIosVersion = "14.5";
    static constexpr auto DefaultCurrentIosVersion = "1.0";

    std::string GetAttPopupTargetIosVersion() const { return targetIosVersion.ToText(); }
    void SetAttPopupTargetIosVersion(const std::string& text) {
        targetIosVersion = SystemVersion::Parse(text);
    }
    SystemVersion GetCurrentIosVersion() const { return currentIosVersion; }
    bool IsShowAttPopup() const { return currentIosVersion >= targetIosVersion; }
    bool IsShowGdprPopup() const { return !IsShowAttPopup(); }

private:
    SystemVersion targetIosVersion = SystemVersion::Parse(DefaultTargetIosVersion);
    SystemVersion currentIosVersion = SystemVersion::Parse(DefaultCurrentIosVersion);
};

/// What such a question says: PopupContentTexts().WithHeader("…").WithMessage("…").
struct PopupContentTexts {
    std::string Header;
    std::string Message;
    std::string FirstButtonText;
    std::string SecondButtonText;

    void UpdateAll(const std::string& header, const std::string& message, const std::string& firstButtonText,
                   const std::string& secondButtonText) {
        *this = {header, message, firstButtonText, secondButtonText};
    }
    PopupContentTexts& WithHeader(const std::string& text) { return Header = text, *this; }
    PopupContentTexts& WithMessage(const std::string& text) { return Message = text, *this; }
    PopupContentTexts& WithFirstButtonText(const std::string& text) { return FirstButtonText = text, *this; }
    PopupContentTexts& WithSecondButtonText(const std::string& text) {
        return SecondButtonText = text, *this;
    }
};

NAMED_ENUM(SystemPopupType, int, None = 0, First = 1, Second = 2)

/// Gives the phone's own questions their words.
class PrivacyPopupContentTexts {
public:
    engine::Event<> OnSystemPopupsContentTextsChanged;

    virtual ~PrivacyPopupContentTexts() = default;
    virtual const PopupContentTexts& GetFirstSystemPopupContentTexts() const = 0;
    virtual const PopupContentTexts& GetSecondSystemPopupContentTexts() const = 0;

    /// Null for None.
    const PopupContentTexts* OfType(SystemPopupType systemPopupType) const;
};

/// settings/UTUDLocalizationSettings.yaml would say in each language why the game wants to follow the player.
/// The phones that ask so are not built for yet.
struct UTUDLocalizationSettings : AssetSingleton<UTUDLocalizationSettings> {
    FIELDS(UTUDLocalizationSettings, void, _localizations)

    struct UTUDLocalization {
        FIELDS(UTUDLocalization, void, Code, LocalizedText)
        std::string Code;
        std::string LocalizedText;
    };

    std::vector<UTUDLocalization> _localizations;
};

}
