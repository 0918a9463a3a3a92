#pragma once

#include "engine/core/Event.h"
#include "engine/render/Text.h"
#include "engine/ui/Touchable.h"

namespace engine {

/// Lets the player write a single line, such as a name. A touch starts writing; Return, Escape or a touch of
/// another field ends it. The template decides where the caret blinks, best in a Row behind the text:
///
///     +Name:
///         base: TextField
///         TextField: {hint: Your name, longest: 12}
class TextField : public Component, public Touchable {
    FIELDS(TextField, Component, _value, _hint, _longest, _text, _caret)

public:
    Event<const std::string&> OnChange;
    Event<const std::string&> OnDone;

    const std::string& GetValue() const { return _value; }
    void SetValue(const std::string& value);

    bool IsWriting() const { return _isWriting; }
    void StartWriting();
    void StopWriting();

    void OnCreate() override { Refresh(); }
    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;
    void OnRelease(const Touch& touch) override;

private:
    void Write(const std::string& letters);
    void ShowDraft(const std::string& letters);
    void Press(const std::string& key);
    void Refresh();

    std::string _value;
    std::string _hint;  // Shown while the field is empty.
    int _longest = 20;  // Largest number of letters.
    Ref<Text> _text;
    Ref<Drawable> _caret;
    std::string _draft;  // See Keyboard::OnDraft.
    bool _isWriting = false;
};

}
