#include "samples/TeaPopup.h"

namespace GameFlow {

COMPONENT(TeaPopup)

// The button is a part of the popup and disappears with it, so its handler needn't be removed.
void TeaPopup::OnCreate() {
    Popup::OnCreate();
    pour->onClick.Add(this, &TeaPopup::Pour);
}

void TeaPopup::Pour() {
    cups->SetText(std::to_string(++_cupCount));
}

}
