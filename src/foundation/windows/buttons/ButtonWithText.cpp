/*
 * Changes the text of a button, its colour and whether it shows. OnCreate fills in a missing text,
 * also from an inactive child, so the setters call EnsureCreated before they use it.
 */
#include "foundation/windows/buttons/ButtonWithText.h"

namespace GameFlow {

COMPONENT(ButtonWithText)

void ButtonWithText::OnCreate() {
    if (!text)
        text = GetOwner().FindInChildren<Text>(Inactive::Include);
}

void ButtonWithText::SetText(const std::string& value) {
    EnsureCreated();
    text->SetText(value);
}

void ButtonWithText::SetTextColor(const Color& value) {
    EnsureCreated();
    text->color = value;
}

// Switches the whole object that holds the text, not just the Text component.
void ButtonWithText::SetActiveText(bool active) {
    EnsureCreated();
    text->GetOwner().SetActive(active);
}

}
