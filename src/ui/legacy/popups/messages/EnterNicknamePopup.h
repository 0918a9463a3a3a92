#pragma once

#include "ui/legacy/popups/GUIPopup.h"

namespace engine {
class TextField;
struct HttpAnswer;
}

namespace GameFlow {

class TweenColor;

/// The account server's answer to a name that isn't allowed. Only the first message is shown.
struct ValidationErrorInfo {
    FIELDS(ValidationErrorInfo, void, name, validationResult, failureId)

    struct ValidationResaltInfo {
        FIELDS(ValidationResaltInfo, void, param, msg, value)

        std::string param;
        std::string msg;
        std::string value;
    };

    std::string name;
    std::vector<ValidationResaltInfo> validationResult;
    std::string failureId;
};

/// Asks the player for the name that others see.
class EnterNicknamePopup : public GUIPopup {
    FIELDS(EnterNicknamePopup, GUIPopup, enterNicknameControl, nicknameLabel, nicknameTextFieldButton,
           keyboard, enterNicknameButton, additionalInfoLabel, additionalInfoLabelTween, loginControl,
           createNewUserButton, loginFacebookButton)

public:
    inline static Event<> OnNeedToEnterNickname;

    static constexpr const char* NICKNAME_IS_ALREADY_RESERVED = "ui.popup.enternickname.reserved.title";
    static constexpr const char* NICKNAME_IS_EMPTY = "ui.popup.enternickname.empty.title";
    static constexpr const char* NICKNAME_IS_NOT_VALID = "ui.popup.enternickname.incorrect.title";
    static constexpr const char* NICKNAME_IS_SHORT = "ui.popup.enternickname.short.title";
    static constexpr const char* INCORRECT_NICKNAME_ERROR = "PROFANITY";
    static constexpr const char* TOO_SHORT_NICKNAME_ERROR = "INVALID_LENGHTH";

    Ref<GUIControl> enterNicknameControl;
    Ref<Text> nicknameLabel;
    Ref<SimpleButton> nicknameTextFieldButton;
    Ref<TextField> keyboard;  ///< The field for typing. It covers the name while the player is typing.
    Ref<SimpleButton> enterNicknameButton;
    Ref<Text> additionalInfoLabel;  ///< A text that says what is wrong with the name.
    Ref<TweenColor> additionalInfoLabelTween;

    // Never read: a control with buttons for other ways to get an account.
    Ref<GUIControl> loginControl;
    Ref<SimpleButton> createNewUserButton;
    Ref<SimpleButton> loginFacebookButton;

    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void ShowAlertMessage(const char* key);

    void OnCreate() override;
    void OnEnable() override;
    void OnFrame() override;

private:
    void NicknameTextFieldButton_OnClick();
    void CloseKeyboard();
    void EnterNicknameButton_OnClick();
    void OnAnswer(const HttpAnswer* answer);
    void ExplainRefusal(const std::string& answer);
};

}
