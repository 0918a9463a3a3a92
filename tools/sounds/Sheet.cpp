/*
 * Draws a picture with a grid of sounds. DrawSheet turns each sound into one channel, writes its
 * label, and draws the spectrum and the envelope from the same samples. Both spread the whole
 * sound over Width columns, so a place in the envelope lies below the same moment in the spectrum,
 * whatever the length of the sound. Everything goes into one Picture, which doesn't check its
 * bounds, so the sizes of the cells have to leave room for all parts.
 */
#include "tools/sounds/Sheet.h"

#include "engine/render/Pixels.h"
#include "tools/sounds/Measure.h"

#include <algorithm>
#include <filesystem>
#include <map>

namespace sounds {

namespace {

constexpr int Columns = 5;
constexpr int CellWidth = 300;
constexpr int CellHeight = 172;
constexpr int Width = CellWidth - 8;
constexpr int SpectrumHeight = 120;
constexpr int EnvelopeHeight = 30;

// A font for labels, with letters of 3 x 5 dots. Each octal digit is a row of a letter.
const std::map<char, int> Letters = {
    {'0', 075557}, {'1', 026227}, {'2', 071747}, {'3', 071717}, {'4', 055711}, {'5', 074717}, {'6', 074757},
    {'7', 071111}, {'8', 075757}, {'9', 075717}, {'A', 025755}, {'B', 065656}, {'C', 034443}, {'D', 065556},
    {'E', 074747}, {'F', 074744}, {'G', 034553}, {'H', 055755}, {'I', 072227}, {'J', 011152}, {'K', 055655},
    {'L', 044447}, {'M', 057755}, {'N', 065555}, {'O', 025552}, {'P', 065644}, {'Q', 025573}, {'R', 065655},
    {'S', 034216}, {'T', 072222}, {'U', 055557}, {'V', 055552}, {'W', 055775}, {'X', 055255}, {'Y', 055222},
    {'Z', 071247}, {'_', 000007}, {'-', 000700}, {'.', 000002}};

struct Dot {
    double red, green, blue;
};

class Picture {
public:
    Picture(int width, int height) : _pixels{width, height, {}} {
        // The fourth byte of each dot keeps this 255, because Set writes only the first three.
        _pixels.data.assign(std::size_t(width) * height * 4, 255);
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                Set(x, y, {0.08, 0.08, 0.08});
    }

    void Set(int x, int y, Dot dot) {
        std::uint8_t* pixel = &_pixels.data[(std::size_t(y) * _pixels.width + x) * 4];
        for (const double value : {dot.red, dot.green, dot.blue})
            *pixel++ = std::uint8_t(std::clamp(value, 0.0, 1.0) * 255);
    }

    // Each dot of the font covers 2 x 2 dots here, so a letter is 6 x 10, and the next one starts
    // 8 further right. A character that isn't in the font, such as a space, leaves a gap.
    void Write(const std::string& text, int left, int top) {
        for (std::size_t i = 0; i < text.size(); ++i) {
            const auto letter = Letters.find(char(std::toupper(text[i])));
            // Bit 14 is the top left dot. '7' is 071111: the digit 7 fills the top row, and each 1
            // sets the right dot of its row.
            for (int dot = 0; letter != Letters.end() && dot < 15; ++dot)
                if (letter->second >> (14 - dot) & 1)
                    for (int part = 0; part < 4; ++part)
                        Set(left + int(i) * 8 + dot % 3 * 2 + part % 2, top + dot / 3 * 2 + part / 2,
                            {0.9, 0.9, 0.9});
        }
    }

    void Save(const std::filesystem::path& png) const { _pixels.Save(png); }

private:
    engine::Pixels _pixels;
};

// The scale is logarithmic: row 0 is 40 * 400 = 16000 Hz, and row 119 is 40 Hz.
double GetFrequency(int row) {
    return 40 * std::pow(400, 1 - double(row) / (SpectrumHeight - 1));
}

// Returns a colour from black, at a ten-millionth of the highest power, over purple and orange to white.
Dot GetHeat(double power, double top) {
    // The highest power gives a heat of 1, a thousandth of it 1 - 3 / 7 = 0.57. The lower limit
    // keeps log10 away from zero.
    const double heat = std::clamp(1 + std::log10(std::max(power, 1e-15) / top) / 7, 0.0, 1.0);
    return {std::min(1.0, heat * 1.5) * heat, heat * heat * heat,
            heat < 0.5 ? heat * 0.9 : std::max(0.0, 0.9 - heat) + std::max(0.0, heat - 0.85) * 5};
}

void DrawSpectrum(Picture& picture, const Buffer& mono, int left, int top) {
    const double seconds = double(mono.size()) / Rate;
    std::vector<std::vector<double>> columns;
    // Colours are relative to the loudest point of this sound, so they can't be compared between
    // sounds. Starting above zero avoids a division by zero in GetHeat.
    double loudest = 1e-12;
    for (int x = 0; x < Width; ++x) {
        const double time = (x + 0.5) * seconds / Width;
        // A short window shows when something happens, a long one separates low tones. 1024
        // samples last 23 ms with steps of 43 Hz, and 4096 last 93 ms with steps of 11 Hz.
        const std::vector<double> quick = GetSpectrum(mono, time, 1024);
        const std::vector<double> deep = GetSpectrum(mono, time, 4096);
        std::vector<double>& column = columns.emplace_back();
        for (int y = 0; y < SpectrumHeight; ++y) {
            const double share = GetFrequency(y) / Rate;
            column.push_back(GetFrequency(y) > 700 ? quick[std::size_t(share * 1024)] * 4
                                                   : deep[std::size_t(share * 4096)]);
            loudest = std::max(loudest, column.back());
        }
    }
    for (int x = 0; x < Width; ++x)
        for (int y = 0; y < SpectrumHeight; ++y) {
            Dot dot = GetHeat(columns[std::size_t(x)][std::size_t(y)], loudest);
            // Frequencies fall from row to row, so exactly one row matches each line. For 10000 Hz
            // it is row 9.
            for (const double line : {100, 1000, 10000})
                if (GetFrequency(y) >= line && GetFrequency(y + 1) < line && x % 6 < 2)
                    dot = {dot.red + 0.3, dot.green + 0.3, dot.blue + 0.3};
            picture.Set(left + x, top + y, dot);
        }
}

void DrawEnvelope(Picture& picture, const Buffer& mono, int left, int bottom) {
    for (int x = 0; x < Width; ++x) {
        // Each column ends where the next begins, so no sample is left out. In a sound with fewer
        // samples than columns, some columns are empty and stay blank.
        const auto column = [&](int i) { return mono.begin() + long(mono.size()) * i / Width; };
        float loudest = 0;
        for (auto value = column(x); value < column(x + 1); ++value)
            loudest = std::max(loudest, std::fabs(*value));
        for (int y = 0; y < int(loudest * EnvelopeHeight); ++y)
            picture.Set(left + x, bottom - y, {0.35, 0.8, 0.47});
    }
}

}

void DrawSheet(const std::filesystem::path& png, const std::vector<std::pair<std::string, Sound>>& sounds) {
    // Rounds up: 7 sounds need (7 + 4) / 5 = 2 rows.
    const int rows = (int(sounds.size()) + Columns - 1) / Columns;
    Picture picture(Columns * CellWidth, rows * CellHeight);
    for (int i = 0; i < int(sounds.size()); ++i) {
        const auto& [name, sound] = sounds[std::size_t(i)];
        const Buffer mono = ToMono(sound.signal);
        const int left = i % Columns * CellWidth + 4;
        const int top = i / Columns * CellHeight + 4;
        char seconds[16];
        std::snprintf(seconds, sizeof seconds, " %.2fs", double(mono.size()) / Rate);
        // 29 letters and a time such as " 12.34s" are 36 characters of 8 dots, which fit into the
        // width of 292.
        picture.Write(name.substr(0, 29) + seconds, left, top);
        DrawSpectrum(picture, mono, left, top + 13);
        DrawEnvelope(picture, mono, left, top + 13 + SpectrumHeight + EnvelopeHeight);
    }
    picture.Save(png);
}

}
