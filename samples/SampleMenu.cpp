/*
 * Switches between the list of samples and a running one. Open builds the sample on a new stage
 * and shows the back button instead of the list; Close destroys the stage and reverses this.
 */
#include "samples/SampleMenu.h"

#include "samples/Sample.h"

namespace samples {

COMPONENT(SampleMenu)

void SampleMenu::OnCreate() {
    _list->Show(
        Sample::GetAll(),
        [this](SceneObject& item, const Sample& sample) {
            item.FindChild("Label")->Find<Text>()->SetText(sample.title);
            item.Find<Button>()->OnClick.Add(
                this, [this, &sample](Button&) { Open(sample); });
        });
    _back->OnClick.Add(this, [this](Button&) { Close(); });
    // No stage exists yet, so this only sets what is visible.
    Close();
}

void SampleMenu::Open(const Sample& sample) {
    _stage = GetScene().GetRoot().AddChild("Stage");
    sample.start(*_stage);
    _list->GetOwner().SetActive(false);
    _back->GetOwner().SetActive(true);
}

void SampleMenu::Close() {
    if (_stage)
        _stage->Destroy();
    _list->GetOwner().SetActive(true);
    _back->GetOwner().SetActive(false);
}

}
