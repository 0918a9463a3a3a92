#pragma once

#include "legacy/toolkit/GUILayoutCell.h"

namespace GameFlow {

/// A cell that is larger on some devices with a notch.
class GUIIPhone12Cell : public GUILayoutCell {
    FIELDS(GUIIPhone12Cell, GUILayoutCell, iPhone12MiniAdditionalSize, iPhone12OrProAdditionalSize,
           iPhone12ProMaxAdditionalSize)

public:
    float iPhone12MiniAdditionalSize = 0;
    float iPhone12OrProAdditionalSize = 0;
    float iPhone12ProMaxAdditionalSize = 0;

    void OnCreate() override;
};

/// A cell that is only there on devices with a notch, or, with isInverse, only on all others.
class GUIIPhoneXCell : public GUILayoutCell {
    FIELDS(GUIIPhoneXCell, GUILayoutCell, isInverse)

public:
    bool isInverse = false;

    void SimpleAwake() { SetSizeValue(0); }
    void InverseAwake() {}  ///< Does nothing: on devices without a notch, the cell keeps its size.

    void OnCreate() override;
};

/// A cell that is only there on one small device with a notch, or, with isInverse, only on all others.
class GUIIPhone12MiniOffsetCell : public GUIIPhoneXCell {
    FIELDS(GUIIPhone12MiniOffsetCell, GUIIPhoneXCell)
};

}
