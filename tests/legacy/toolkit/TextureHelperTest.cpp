/*
 * Checks how image files become textures, what is reported when they do not, and how answers of
 * the device's loader reach their requests. The pictures are judged by a pixel drawn over a black
 * wall, the failures by the debug messages the fixture gathers in said. TextureHelper is a
 * singleton, so requests are entered in and taken from shared state.
 */
#include "legacy/toolkit/data/TextureHelper.h"

#include "engine/render/Camera.h"
#include "foundation/CustomDebug.h"
#include "legacy/toolkit/shapes/ColorQuad.h"
#include "legacy/toolkit/shapes/SpriteFromTexture.h"
#include "tests/GameTest.h"
#include "tests/TestFolder.h"

namespace GameFlow {
namespace {

class TextureHelperTest : public GameTest {
protected:
    TextureHelperTest() {
        // The handler is static and captures this fixture, so the destructor has to clear it
        // before said is gone.
        CustomDebug::onMessage = [this](const std::string&, const std::string& text) {
            said.push_back(text);
        };
    }
    ~TextureHelperTest() override { CustomDebug::onMessage = {}; }

    const TestFolder folder{std::map<std::string, std::string>{{"Empty", ""}, {"Words", "tea"}}};
    Lines said;
};

TEST_F(TextureHelperTest, AFormatKeepsTheShapeTheColoursOrBoth) {
    Pixels portrait{64, 64, {}};
    for (int i = 0; i < 64 * 64; ++i)
        // Each pixel is red and half transparent.
        portrait.data.insert(portrait.data.end(), {200, 0, 0, 128});
    const std::string file = folder.path / "portrait.png";
    portrait.Save(file);
    game.GetRoot().AddChild("Camera").Add<Camera>();
    auto& wall = game.GetRoot().AddChild("Wall").Add<ColorQuad>();
    wall.SetSize({200, 200});
    // Over black, the transparency shows as darkness: red 200 at alpha 128 comes out as about 100.
    wall.color = Color::Hex(0x000000);
    auto& sprite = game.GetRoot().AddChild("Portrait").Add<SpriteFromTexture>();
    // Puts the portrait in front of the wall.
    sprite.order = 1;

    struct Case {
        TextureFormat format;
        bool doMipMaps;
        int red, green;
    };
    using enum TextureFormat;
    // RGBA32 and ARGB32 keep colour and alpha, which gives 100. RGB565 has no alpha, so the full
    // 200 is seen. Alpha8 keeps nothing but the alpha and is drawn as white at 128, hence the
    // equal red and green.
    for (const auto& [format, doMipMaps, red, green] :
         {Case{RGBA32, false, 100, 0}, Case{ARGB32, true, 100, 0}, Case{RGB565, false, 200, 0},
          Case{Alpha8, false, 128, 128}}) {
        sprite.texture = TextureHelper::LoadImageToTexture(file, doMipMaps, format);
        Advance(1);
        EXPECT_NEAR(GetPixel(480, 270).red, red, 2) << int(format);
        EXPECT_NEAR(GetPixel(480, 270).green, green, 2) << int(format);
    }
    TextureHelper::UnloadTexture(&sprite);
    EXPECT_EQ(GetPixel(480, 270), wall.color);
}

TEST_F(TextureHelperTest, SaysWhyThereIsNoPicture) {
    const std::string path = folder.path;
    // A missing file gives two messages, as the absent bytes are reported too. An empty file gives
    // only the second, and bytes that are no picture get as far as the decoding.
    for (const auto& [file, reasons] :
         {std::pair{"/None.png", Lines{"File <" + path + "/None.png> does not exist", "Image bytes is null"}},
          {"/Empty.yaml", Lines{"Image bytes is null"}},
          {"/Words.yaml", Lines{"Can't load image"}}}) {
        said.clear();
        bool isAnsweredWithNothing = false;
        TextureHelper::LoadImageToTextureAsync(
            path + file, [&](const auto& texture) { isAnsweredWithNothing = !texture; }, false,
            TextureFormat::RGBA32);
        // No frame passes in between: in these failures the callback is called, with null, before
        // the function returns.
        EXPECT_TRUE(isAnsweredWithNothing);
        EXPECT_EQ(said, reasons);
    }
}

TEST_F(TextureHelperTest, TheDevicesLoaderAnswersOnlyOpenRequests) {
    TextureHelper& helper = TextureHelper::Instance();
    int answers = 0;
    helper.requests["friend"].callback = [&](const auto&) { ++answers; };
    // A null pointer is no answer and leaves the request open, as the later success shows. A key
    // without a request is ignored.
    helper.Native_AsyncLoadCallback(R"({"texturePtr": 0, "loadKey": "friend"})");
    helper.Native_AsyncLoadCallback(R"({"texturePtr": 7, "loadKey": "stranger"})");
    EXPECT_EQ(answers, 0);
    // This pointer does not fit into 32 bits, so it must be read as a wider number.
    helper.Native_AsyncLoadCallback(R"({"texturePtr": 140000000000, "loadKey": "friend"})");
    EXPECT_EQ(answers, 1);
    helper.CancelLoadAsync("friend");
    helper.Native_AsyncLoadCallback(R"({"texturePtr": 7, "loadKey": "friend"})");
    EXPECT_EQ(answers, 1);
}

}
}
