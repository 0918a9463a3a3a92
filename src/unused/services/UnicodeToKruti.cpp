/*
 * Rewrites Unicode Hindi as the characters under which the font keeps its signs. Convert takes one
 * string through fixed steps: it settles straight quotation marks, merges dot signs, puts the
 * vowel i and the joined r where the font wants them, and only then translates through Codes. The
 * moves have to come first, because they look for Unicode letters that the translation replaces.
 * Characters without an entry in Codes stay as they are.
 */
#include "unused/services/UnicodeToKruti.h"

#include "foundation/extensions/StringExtension.h"

#include <string_view>
#include <utility>

namespace GameFlow {

namespace {

constexpr char32_t Virama = U'\u094D';  // A sign that joins a consonant to the next one.
// A vowel that is written before its consonant, though it is spoken after it.
constexpr char32_t VowelI = U'\u093F';
// The letter r and the virama, two characters that MoveReph takes out together.
constexpr std::u32string_view Reph = U"\u0930\u094D";

// Letters that some texts write as a letter followed by a dot sign (U+093C).
constexpr std::pair<char32_t, char32_t> Dotted[] = {
    {U'क', 0x958}, {U'ख', 0x959}, {U'ग', 0x95A}, {U'ज', 0x95B}, {U'ड', 0x95C},
    {U'ढ', 0x95D}, {U'फ', 0x95E}, {U'य', 0x95F}, {U'न', 0x929}, {U'र', 0x931}};

// The codes of the signs in the font. Longer signs stand before the signs that they contain.
constexpr std::pair<const char*, const char*> Codes[] = {
    {"‘", "^"},       {"’", "*"},      {"“", "Þ"},      {"”", "ß"},      {"(", "¼"},       {")", "½"},
    {"{", "¿"},       {"}", "À"},      {"=", "¾"},      {"।", "A"},      {"?", "\\"},      {"-", "&"},
    {"µ", "&"},       {"॰", "Œ"},      {",", "]"},      {".", "-"},      {"् ", "~ "},      {"०", "å"},
    {"१", "ƒ"},       {"२", "„"},      {"३", "…"},      {"४", "†"},      {"५", "‡"},       {"६", "ˆ"},
    {"७", "‰"},       {"८", "Š"},      {"९", "‹"},      {"x", "Û"},      {"\u095E्", "¶"},  {"\u0958", "d"},
    {"\u0959", "[k"}, {"\u095A", "x"}, {"\u095B्", "T"}, {"\u095B", "t"}, {"\u095C", "M+"}, {"\u095D", "<+"},
    {"\u095E", "Q"},  {"\u095F", ";"}, {"\u0931", "j"}, {"\u0929", "u"}, {"त्त्", "Ù"},      {"त्त", "Ùk"},
    {"क्त", "ä"},      {"दृ", "–"},      {"कृ", "—"},      {"ह्न", "à"},     {"ह्य", "á"},      {"हृ", "â"},
    {"ह्म", "ã"},      {"ह्र", "ºz"},    {"ह्", "º"},      {"द्द", "í"},     {"क्ष्", "{"},      {"क्ष", "{k"},
    {"त्र्", "«"},      {"त्र", "="},     {"ज्ञ", "K"},     {"छ्य", "Nî"},    {"ट्य", "Vî"},     {"ठ्य", "Bî"},
    {"ड्य", "Mî"},     {"ढ्य", "<î"},    {"द्य", "|"},     {"द्व", "}"},     {"श्र", "J"},      {"ट्र", "Vª"},
    {"ड्र", "Mª"},     {"ढ्र", "<ªª"},   {"छ्र", "Nª"},    {"क्र", "Ø"},     {"फ्र", "Ý"},      {"द्र", "æ"},
    {"प्र", "ç"},      {"ग्र", "xz"},    {"रु", "#"},      {"रू", ":"},      {"्र", "z"},       {"ओ", "vks"},
    {"औ", "vkS"},     {"आ", "vk"},     {"अ", "v"},      {"ई", "bZ"},     {"इ", "b"},       {"उ", "m"},
    {"ऊ", "Å"},       {"ऐ", ",s"},     {"ए", ","},      {"ऋ", "_"},      {"क्", "D"},       {"क", "d"},
    {"क्क", "ô"},      {"ख्", "["},      {"ख", "[k"},     {"ग्", "X"},      {"ग", "x"},       {"घ्", "?"},
    {"घ", "?k"},      {"ङ", "³"},      {"चै", "pkS"},    {"च्", "P"},      {"च", "p"},       {"छ", "N"},
    {"ज्", "T"},       {"ज", "t"},      {"झ्", "÷"},      {"झ", ">"},      {"ञ", "¥"},       {"ट्ट", "ê"},
    {"ट्ठ", "ë"},      {"ट", "V"},      {"ठ", "B"},      {"ड्ड", "ì"},     {"ड्ढ", "ï"},      {"ड", "M"},
    {"ढ", "<"},       {"ण्", "."},      {"ण", ".k"},     {"त्", "R"},      {"त", "r"},       {"थ्", "F"},
    {"थ", "Fk"},      {"द्ध", ")"},     {"द", "n"},      {"ध्", "/"},      {"ध", "/k"},      {"न्", "U"},
    {"न", "u"},       {"प्", "I"},      {"प", "i"},      {"फ्", "¶"},      {"फ", "Q"},       {"ब्", "C"},
    {"ब", "c"},       {"भ्", "H"},      {"भ", "Hk"},     {"म्", "E"},      {"म", "e"},       {"य्", "¸"},
    {"य", ";"},       {"र", "j"},      {"ल्", "Y"},      {"ल", "y"},      {"ळ", "G"},       {"व्", "O"},
    {"व", "o"},       {"श्", "'"},      {"श", "'k"},     {"ष्", "\""},     {"ष", "\"k"},     {"स्", "L"},
    {"स", "l"},       {"ह", "g"},      {"ऑ", "v‚"},     {"ॉ", "‚"},      {"ो", "ks"},      {"ौ", "kS"},
    {"ि", "f"},       {"ा", "k"},      {"ी", "h"},      {"ु", "q"},       {"ू", "w"},        {"ृ", "`"},
    {"े", "s"},        {"ै", "S"},       {"ं", "a"},       {"ँ", "¡"},       {"ः", "%"},       {"ॅ", "W"},
    {"ऽ", "·"},       {"्", "~"}};

// Continues behind each replacement, so the loop ends even if the new text contains the sign that
// is searched for. That sign must not be empty, or the loop would never end.
void ReplaceAll(std::u32string& text, std::u32string_view find, std::u32string_view replace) {
    for (std::size_t place = 0; (place = text.find(find, place)) != text.npos; place += replace.size())
        text.replace(place, find.size(), replace);
}

// Replaces straight quotation marks, because the font has only opening and closing ones.
void PairQuotationMarks(std::u32string& text, char32_t mark, std::u32string_view pair) {
    // The flag flips at each mark, so 'a' 'b' becomes ^a* ^b*. An apostrophe flips it too.
    bool isOpen = false;
    for (char32_t& letter : text)
        if (letter == mark)
            letter = pair[std::exchange(isOpen, !isOpen)];
}

// Moves the vowel i: the font expects it before the whole group of joined consonants.
void MoveVowelI(std::u32string& text) {
    // The search starts at 1 because a vowel at the very start has no letter to pass. Codes turns
    // it into f where it stands.
    for (std::size_t place = text.find(VowelI, 1); place != text.npos; place = text.find(VowelI, place + 1)) {
        text[place] = text[place - 1];
        text[place - 1] = U'f';
        // Each round carries the f over one more joined consonant, two characters to the left. For
        // स्थि, the swap above gives स, virama, f, थ with the f at 2; one round makes it f, स,
        // virama, थ.
        for (--place; place >= 2 && text[place - 1] == Virama; place -= 2)
            text.replace(place - 2, 3, std::u32string{U'f', text[place - 2], Virama});
    }
}

// Moves an r that is joined to the next letter: in the font, it is a hook above the end of the syllable.
void MoveReph(std::u32string& text) {
    constexpr std::u32string_view Signs =
        U"\u093E\u093F\u0940\u0941\u0942\u0943\u0947\u0948\u094B\u094C\u0902:\u0901\u0945";
    // Gives the search for the end a character to stop at when a syllable closes the text.
    text += U"  ";
    for (std::size_t place; (place = text.find(Reph)) != text.npos && place > 0;) {
        const std::size_t begin = place + Reph.size();
        // Takes one letter behind the pair and the Signs that directly follow it. In कर्म, place
        // is 1, begin is 3 and end is 4, so the text becomes क, म, Z. Each round makes the text
        // one character shorter, so the loop ends.
        const std::size_t end = text.find_first_not_of(Signs, begin + 1);
        text.replace(place, end - place, text.substr(begin, end - begin) + U'Z');
    }
    text.resize(text.size() - 2);
}

}

std::string UnicodeToKruti::Convert(std::string_view unicode) {
    std::u32string text = StringExtension::ToLetters(unicode);
    // These marks become font codes at once. None of the four codes is a sign in Codes, so the
    // translation leaves them alone.
    PairQuotationMarks(text, U'\'', U"^*");
    PairQuotationMarks(text, U'"', U"\u00DF\u00DE");
    // Has to run before MoveVowelI, which swaps the vowel with a single character: if ड and its
    // dot sign were still apart, the vowel would pass only the dot.
    for (const auto& [letter, dotted] : Dotted)
        ReplaceAll(text, std::u32string{letter, U'\u093C'}, std::u32string{dotted});
    MoveVowelI(text);
    // The f has already been carried across the r: र्मि arrives here as f, र, virama, म and
    // becomes f, म, Z.
    MoveReph(text);
    // Each entry also sees the results of earlier ones, so the order of Codes matters: = becomes ¾
    // before त्र becomes =, or else त्र would end as ¾. In full, स्थि ends as fLFk and कर्म as
    // deZ.
    for (const auto& [sign, code] : Codes)
        ReplaceAll(text, StringExtension::ToLetters(sign), StringExtension::ToLetters(code));
    return StringExtension::FromLetters(text);
}

}
