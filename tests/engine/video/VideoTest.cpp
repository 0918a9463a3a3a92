#include "tests/GameTest.h"

#include "engine/ui/Canvas.h"
#include "engine/video/Video.h"
#include "engine/video/VideoReader.h"

#include <unistd.h>

namespace engine {

// The film clip.webm is red for a second and then blue for another one, with a tone.
class VideoTest : public GameTest {
protected:
    VideoTest() {
        video.file = (ContentFolder.parent_path() / "tests/engine/video/clip.webm").string();
        video.OnEnded.Add(this, [this] { ++endCount; });
    }

    /// Waits until the size of the film is known. The file is read in the background, which takes real time.
    void WaitForPicture() {
        for (int i = 0; i < 2000 && video.GetNaturalSize() == Vec2{}; ++i) {
            Advance(1);
            usleep(1000);
        }
    }

    SceneObject& canvas = game.GetRoot().AddChild("Canvas");
    Video& video = (canvas.Add<Canvas>(), canvas.AddChild("Video").Add<Video>());
    int endCount = 0;
};

TEST_F(VideoTest, PicturesAppearInTimeAndOnEndedIsRaisedAtTheEnd) {
    video.Play();
    WaitForPicture();
    ASSERT_EQ(video.GetNaturalSize(), (Vec2{64, 36}));
    Advance(30);
    EXPECT_GT(GetPixel(480, 270).red, 200);
    EXPECT_LT(GetPixel(480, 270).blue, 50);
    Advance(60);
    EXPECT_LT(GetPixel(480, 270).red, 50);
    EXPECT_GT(GetPixel(480, 270).blue, 200);
    EXPECT_EQ(endCount, 0);
    Advance(60);
    EXPECT_EQ(endCount, 1);
    EXPECT_EQ(errors, Lines{});

    const Samples sound = VideoReader::ReadSound(video.file);
    EXPECT_NEAR(sound.GetSeconds(), 2, 0.05);
    EXPECT_GT(std::ranges::max(sound.values), 1000);
}

TEST_F(VideoTest, AVideoThatCannotBePlayedEndsAtOnceAndIsLogged) {
    for (const std::string& file :
         {std::string("missing.webm"), (ContentFolder / "settings/Layers.yaml").string()}) {
        errors.clear();
        endCount = 0;
        video.file = file;
        video.Play();
        for (int i = 0; i < 2000 && !endCount; ++i) {
            Advance(1);
            usleep(1000);
        }
        EXPECT_EQ(endCount, 1) << file;
        EXPECT_EQ(errors.size(), 1u) << file;
    }
}

}
