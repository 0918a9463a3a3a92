/*
 * Turns keyboard events into the text of a field and makes its caret blink. An enabled field
 * listens to the shared keyboard, but its handlers do nothing unless _isWriting is set. Finished
 * letters go into _value, while the unfinished draft stays apart in _draft; Refresh shows the two
 * joined.
 */
#include "engine/ui/TextField.h"

#include "engine/core/SceneObject.h"
#include "engine/core/Time.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/Rectangle.h"

#include <algorithm>
#include <cmath>

namespace engine {

COMPONENT(TextField)

namespace {

// In UTF-8, a letter may have several bytes.
bool IsFurtherByte(char byte) {
    return (byte & 0xC0) == 0x80;
}

// Cuts only in front of the first byte of a letter, so no letter is split. With a letterCount of
// 2, "aéb" keeps three bytes: one for "a" and two for "é".
std::string Shorten(const std::string& text, int letterCount) {
    std::size_t end = 0;
    for (; end < text.size(); ++end)
        if (!IsFurtherByte(text[end]) && letterCount-- == 0)
            break;
    return text.substr(0, end);
}

}

void TextField::OnEnable() {
    Keyboard& keyboard = Keyboard::Get();
    Listen(keyboard.OnText, &TextField::Write);
    Listen(keyboard.OnDraft, &TextField::ShowDraft);
    Listen(keyboard.OnKey, &TextField::Press);
}

void TextField::OnDisable() {
    StopWriting();
}

void TextField::SetValue(const std::string& value) {
    _value = Shorten(value, _longest);
    Refresh();
}

void TextField::OnRelease(const Touch& touch) {
    if (GetOwner().Get<Rectangle>().Contains(touch.position))
        StartWriting();
}

// All fields share one keyboard, so only one field can be active.
void TextField::StartWriting() {
    if (_isWriting)
        return;
    // This must come before Show, because a field that stops writing hides the shared keyboard.
    for (TextField* other : GetScene().GetRoot().FindAllInChildren<TextField>())
        other->StopWriting();
    _isWriting = true;
    Keyboard::Get().Show();
    Refresh();
}

void TextField::StopWriting() {
    // Clearing the flag first means that a nested call, for example from a handler of OnDone,
    // returns here and OnDone is raised once.
    if (!std::exchange(_isWriting, false))
        return;
    _draft.clear();
    Keyboard::Get().Hide();
    Refresh();
    OnDone(_value);
}

void TextField::Write(const std::string& letters) {
    if (!_isWriting)
        return;
    _draft.clear();
    SetValue(_value + letters);
    OnChange(_value);
}

void TextField::ShowDraft(const std::string& letters) {
    if (!_isWriting)
        return;
    _draft = letters;
    Refresh();
}

void TextField::Press(const std::string& key) {
    // While a draft is open, keys must not change _value behind it.
    if (!_isWriting || !_draft.empty())
        return;
    if (key == "Return" || key == "Escape" || key == "AC Back")
        return StopWriting();
    if (key != "Backspace" || _value.empty())
        return;
    // Drops the further bytes of the last letter; its first byte goes after the loop.
    while (_value.size() > 1 && IsFurtherByte(_value.back()))
        _value.pop_back();
    _value.pop_back();
    Refresh();
    OnChange(_value);
}

void TextField::OnFrame() {
    // Visible during the first half of each second.
    const bool isSeen = _isWriting && std::fmod(Time::RealNow(), 1.0) < 0.5;
    _caret->color = _caret->color.WithAlpha(isSeen ? 1 : 0);
}

void TextField::Refresh() {
    const std::string shown = _value + _draft;
    const bool isHint = shown.empty() && !_isWriting;
    _text->SetText(isHint ? _hint : shown);
    _text->color = _text->color.WithAlpha(isHint ? 0.5f : 1);
}

}
