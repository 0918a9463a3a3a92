/*
 * Converts the text in place at the start; a text set later stays unconverted.
 */
#include "services/consent/texts/hindiGlyph.h"

#include "services/consent/texts/UnicodeToKruti.h"

namespace GameFlow {

COMPONENT(hindiGlyph)

void hindiGlyph::OnStart() {
    hindiText->SetText(UnicodeToKruti::Convert(hindiText->GetText()));
}

}
