#pragma once

#include "tools/film/FilmSet.h"

namespace film {

/// Twenty seconds about tanks, a biscuit and tea. Whoever sees them knows all one needs to know.
///
///      0  Tea will be ready soon. Dumpling and Grumpling arrive, and there is only one biscuit left.
///      4  Both want it. It flies off, around the whole world:
///      6  Hot Toast jumps for it, Almost Shark nearly has it, Sir Clank does not even wake,
///         and among the scoops of Two Scoops it could stay, were it not for the tiger.
///     11  Everybody fires at once. There was a hill here.
///     13  Silence. The biscuit comes down, and breaks. The kettle whistles.
///     16  Plasters, and a cup and a piece for everybody. Dumpling fires once more: with sugar.
Task<> Tell(FilmSet& set);

}
