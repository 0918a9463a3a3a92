#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class GUILayoutCell;

/// Shows a text with values for an app store, in a cell of the size that the text needs there. The game
/// always takes those for Android:
///
///     PlatformGUICellController: {textKey: ui.rate.text, platformGUICells: [[Android, 40, [5]]], …}
class PlatformGUICellController : public Component {
    FIELDS(PlatformGUICellController, Component, platformGUICells, textKey, textMesh, cell)

public:
    NAMED_MEMBER_ENUM(PlatformType, int, iOS = 0, Android = 1, Amazon = 2, Huawei = 3)

    struct PlatformGUICell {
        FIELDS(PlatformGUICell, void, platformType, cellSize, stringValues)

        PlatformType platformType = PlatformType::iOS;
        float cellSize = 0;
        std::vector<std::string> stringValues;  ///< Values that replace "{0}", "{1}" and so on in the text.
    };

    std::vector<PlatformGUICell> platformGUICells;
    std::string textKey;
    Ref<Text> textMesh;
    Ref<GUILayoutCell> cell;

    void UpdateCell();

    void OnCreate() override { UpdateCell(); }
};

}
