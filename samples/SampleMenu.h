#pragma once

#include "samples/Engine.h"

namespace samples {

class Sample;

/// Lists all samples and starts the chosen one. A button leads back to the list.
class SampleMenu : public Component {
    FIELDS(SampleMenu, Component, _list, _back)

public:
    void OnCreate() override;

private:
    void Open(const Sample& sample);
    void Close();

    Ref<List> _list;
    Ref<Button> _back;
    Ref<SceneObject> _stage;
};

}
