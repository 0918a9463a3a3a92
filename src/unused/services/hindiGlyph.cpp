/*
 * Rewrites the text in place at the start; a text set later isn't converted.
 */
#include "unused/services/hindiGlyph.h"

#include "unused/services/UnicodeToKruti.h"

namespace GameFlow {

COMPONENT(hindiGlyph)

void hindiGlyph::OnStart() {
    hindiText->SetText(UnicodeToKruti::Convert(hindiText->GetText()));
}

}
