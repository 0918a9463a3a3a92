/*
 * Lets the player type a name and sends it to the account server. The name moves from the text
 * field to nicknameLabel when typing ends, and the button sends what the label holds. The answer
 * arrives later in OnAnswer, which closes the popup or has a refusal explained. A successful login
 * closes the popup as well.
 */
#include "ui/legacy/popups/messages/EnterNicknamePopup.h"

#include "engine/net/Http.h"
#include "engine/ui/TextField.h"
#include "foundation/CustomDebug.h"
#include "foundation/JsonConvert.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "online/AccountManager.h"
#include "online/HTTPRequestManager.h"

namespace GameFlow {

COMPONENT(EnterNicknamePopup)

void EnterNicknamePopup::OnCreate() {
    GUIPopup::OnCreate();
    enterNicknameControl->ShowImmediately();
    nicknameTextFieldButton->onClick.Add(this, &EnterNicknamePopup::NicknameTextFieldButton_OnClick);
    enterNicknameButton->onClick.Add(this, &EnterNicknamePopup::EnterNicknameButton_OnClick);
}

void EnterNicknamePopup::OnEnable() {
    Listen(
        HTTPRequestManager::OnSuccessfulLogin, [this] { Hide(); });
}

void EnterNicknamePopup::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    nicknameLabel->SetText(AccountManager::Instance().GetUser().nickname_ZELKA.value_or(""));
    OnNeedToEnterNickname();
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
}

void EnterNicknamePopup::ShowAlertMessage(const char* key) {
    additionalInfoLabel->SetText(key);
    additionalInfoLabelTween->Restart();
}

void EnterNicknamePopup::NicknameTextFieldButton_OnClick() {
    keyboard->GetOwner().SetActive(true);
    // Typing starts from the account's name, not from the text in the label.
    keyboard->SetValue(AccountManager::Instance().GetUser().nickname_ZELKA.value_or(""));
    keyboard->StartWriting();
}

void EnterNicknamePopup::OnFrame() {
    GUIPopup::OnFrame();
    if (!keyboard->IsWriting())
        CloseKeyboard();
}

void EnterNicknamePopup::CloseKeyboard() {
    // OnFrame calls this in each frame without typing, so an inactive field must not overwrite the
    // label that Show has filled.
    if (!keyboard->GetOwner().IsActiveSelf())
        return;
    nicknameLabel->SetText(keyboard->GetValue());
    keyboard->GetOwner().SetActive(false);
}

void EnterNicknamePopup::EnterNicknameButton_OnClick() {
    // The player may press the button while still typing, so the typed text has to reach the label
    // before it is read.
    CloseKeyboard();
    const std::string nickname = nicknameLabel->GetText();
    CustomDebug::Log("Keyboard text: " + nickname);
    if (nickname.empty())
        return ShowAlertMessage(NICKNAME_IS_EMPTY);
    GUIManager::InputDisable(*enterNicknameButton);
    // The popup may be gone when the answer comes, so the callback holds a Ref and checks it
    // instead of capturing this.
    AccountManager::Instance().UpdateUserNickname(
        nickname, [self = Ref(*this)](HTTPRequest&, const HttpAnswer* answer) {
            if (self)
                self->OnAnswer(answer);
        });
}

// Handles the server's answer to the new name. If there is no answer, the player can try again.
void EnterNicknamePopup::OnAnswer(const HttpAnswer* answer) {
    constexpr int IsTaken = 422;
    // Undoes the InputDisable from EnterNicknameButton_OnClick before the first return, so the
    // button works again after any outcome.
    GUIManager::InputEnable(*enterNicknameButton);
    if (!answer)
        return;
    CustomDebug::Log(answer->body + " " + std::to_string(answer->code));
    if (answer->code == 200)
        Hide();
    else if (answer->code == IsTaken)
        ShowAlertMessage(NICKNAME_IS_ALREADY_RESERVED);
    else
        ExplainRefusal(answer->body);
}

void EnterNicknamePopup::ExplainRefusal(const std::string& answer) {
    try {
        const auto refusal = JsonConvert::DeserializeObject<ValidationErrorInfo>(answer);
        // The list of results may be empty, and front() needs at least one element.
        const std::string reason =
            refusal.validationResult.empty() ? "" : refusal.validationResult.front().msg;
        if (reason == INCORRECT_NICKNAME_ERROR)
            ShowAlertMessage(NICKNAME_IS_NOT_VALID);
        if (reason == TOO_SHORT_NICKNAME_ERROR)
            ShowAlertMessage(NICKNAME_IS_SHORT);
    } catch (const std::exception& error) {
        CustomDebug::Log(error.what());
    }
}

}
