#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "foundation/AssetSingleton.h"

#include <compare>
#include <stdexcept>
#include <string>
#include <vector>

namespace GameFlow {

/// A remote setting that could close the game for everybody.
struct RemoteAvailabilityAbTestData {
    bool IsApplicationEnabled = true;
};

/// The version of an operating system, like 14.5 or 14.5.1.
struct SystemVersion {
    std::vector<int> numbers;

    /// Throws unless the text consists of two to four numbers with dots between them.
    static SystemVersion Parse(const std::string& text);
    std::string ToText() const;
    auto operator<=>(const SystemVersion&) const = default;
};

/// Who asks players if they may be tracked: the operating system from the target version on, else the game.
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
    /// Never set to the device's version.
    SystemVersion currentIosVersion = SystemVersion::Parse(DefaultCurrentIosVersion);
};

/// Texts of a popup of the operating system: PopupContentTexts().WithHeader("…").WithMessage("…").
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

class PrivacyPopupContentTexts {
public:
    engine::Event<> OnSystemPopupsContentTextsChanged;

    virtual ~PrivacyPopupContentTexts() = default;
    virtual const PopupContentTexts& GetFirstSystemPopupContentTexts() const = 0;
    virtual const PopupContentTexts& GetSecondSystemPopupContentTexts() const = 0;

    /// Null for SystemPopupType::None.
    const PopupContentTexts* OfType(SystemPopupType systemPopupType) const;
};

/// Tells players in each language why the game wants to track them. The game has no
/// settings/UTUDLocalizationSettings.yaml yet, as it isn't built for the devices that show this text.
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
