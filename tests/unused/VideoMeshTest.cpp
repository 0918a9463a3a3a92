/*
 * A video whose file is missing must still report its end, exactly once, so that whoever waits for
 * it can go on.
 */
#include "unused/battle/VideoMesh.h"

#include "engine/video/Video.h"
#include "tests/GameTest.h"

#include <unistd.h>

namespace GameFlow {

class VideoMeshTest : public engine::GameTest {};

TEST_F(VideoMeshTest, AMissingVideoFinishesAtOnce) {
    auto& video = game.GetRoot().AddChild("Video").Add<VideoMesh>();
    video.videoName = "nobody-has-filmed-this.webm";
    int ends = 0;
    video.OnVideoFinish.Add(this, [&] { ++ends; });
    video.StartVideo();
    video.GetOwner().Find<engine::Video>()->file = "no-such-film.webm";
    video.StartVideo();
    // The end may take real time, hence the short sleeps and the limit.
    for (int i = 0; i < 1000 && ends == 0; ++i) {
        Advance(1);
        usleep(1000);
    }
    // More frames would reveal a second call.
    Advance(10);
    EXPECT_EQ(ends, 1);
}

}
