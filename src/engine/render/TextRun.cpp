/*
 * Cuts a text wherever the font or the direction changes. HarfBuzz only decodes the UTF-8 here,
 * which gives each letter its code point and the index of its first byte. FriBidi then finds the
 * levels, and a single pass over the letters extends the last run or starts a new one.
 */
#include "engine/render/TextRun.h"

#include "engine/render/Font.h"

#include <fribidi.h>
#include <memory>
#include <new>
#include <span>

namespace engine {

namespace {

// Returns the TextRun::level of each letter. The first letter with a direction decides on the whole text.
std::vector<FriBidiLevel> FindLevels(std::span<const hb_glyph_info_t> letters) {
    std::vector<FriBidiChar> text;
    // FriBidi takes a single paragraph. A full stop at the end of a second one would be on the wrong side.
    for (const hb_glyph_info_t& letter : letters)
        text.push_back(letter.codepoint == '\n' ? ' ' : letter.codepoint);
    const auto count = FriBidiStrIndex(text.size());
    std::vector<FriBidiCharType> types(text.size());
    std::vector<FriBidiBracketType> brackets(text.size());
    std::vector<FriBidiLevel> levels(text.size());
    fribidi_get_bidi_types(text.data(), count, types.data());
    fribidi_get_bracket_types(text.data(), count, types.data(), brackets.data());
    FriBidiParType direction = FRIBIDI_PAR_ON;
    // A result of 0 means that FriBidi failed.
    if (!fribidi_get_par_embedding_levels_ex(types.data(), brackets.data(), count, &direction, levels.data()))
        throw std::bad_alloc();
    return levels;
}

}

std::vector<TextRun> SplitIntoRuns(const std::string& text, const Font& preferred) {
    const std::unique_ptr<hb_buffer_t, void (*)(hb_buffer_t*)> buffer(hb_buffer_create(), hb_buffer_destroy);
    hb_buffer_add_utf8(buffer.get(), text.data(), int(text.size()), 0, -1);
    unsigned int count = 0;
    const hb_glyph_info_t* const first = hb_buffer_get_glyph_infos(buffer.get(), &count);
    const std::span letters(first, count);
    const std::vector<FriBidiLevel> levels = FindLevels(letters);
    std::vector<TextRun> runs;
    for (std::size_t i = 0; i < letters.size(); ++i) {
        // Spaces and control characters keep the font of the run before them, so they split a text
        // only if their level differs.
        const bool joins = !runs.empty() && letters[i].codepoint <= ' ';
        const Font* font = joins ? runs.back().font : &preferred.For(letters[i].codepoint);
        if (runs.empty() || runs.back().font != font || runs.back().level != levels[i])
            runs.push_back({font, letters[i].cluster, 0, levels[i]});
        // A run ends where the next letter starts: in "é b", the space starts at byte 2, as "é"
        // takes two bytes.
        runs.back().end = i + 1 < letters.size() ? letters[i + 1].cluster : std::uint32_t(text.size());
    }
    return runs;
}

}
