#include "ui/tutorial/firstmatch/TutorPopup.h"

#include "foundation/EventsDispatcher.h"

namespace GameFlow {

COMPONENT(TutorPopup)

void TutorPopup::ShowOnly(const SceneObject& hint) const {
    for (const Ref<SceneObject>& other : {shootAnimation, moveAnimation})
        other->SetActive(&*other == &hint);
}

void TutorPopup::ClosePopup() {
    EventsDispatcher::Instance().TutorialPopupClose();
    BasePopup::ClosePopup();
}

}
