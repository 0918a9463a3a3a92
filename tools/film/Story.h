#pragma once

#include "tools/film/FilmSet.h"

namespace film {

/// The opening film: twenty seconds about tanks, a biscuit and tea. The numbers are seconds.
///
///      0  It is nearly teatime. Dumpling and Grumpling arrive, and there is only one biscuit left.
///      4  Both want it. It flies off, around the whole world:
///      6  Hot Toast jumps for it, Almost Shark nearly catches it, Sir Clank sleeps on,
///         and it lands on Two Scoops, but Sofa Tiger knocks it away.
///     11  All tanks fire at once, and the hill is gone.
///     13  Silence. The biscuit comes down and breaks. The kettle whistles.
///     16  Every tank has a plaster, a cup of tea and a piece of biscuit. Dumpling fires sugar.
Task<> Tell(FilmSet& set);

}
