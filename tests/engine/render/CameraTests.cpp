/*
 * Checks how cameras map between world and screen and which of them counts as the main one.
 * AddCamera pastes attributes into a one-element prefab, so the tests describe a camera as content
 * does.
 */
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

Ref<Camera> AddCamera(const std::string& attributes) {
    return Instantiate(Assets::ParsePrefab("<Camera " + attributes + "/>"))->GetComponent<Camera>();
}

TEST(Camera, ScreenPixelsCountFromTheBottomLeft) {
    Screen::SetSize(200, 400);
    Ref<Camera> camera = AddCamera(R"(position="0 0 -10" orthographicSize="4")");

    EXPECT_EQ(camera->WorldToScreenPoint({-2, -4, 0}), Vec3(0, 0, 10));
    // Size 4 is half the height, so 8 units fill 400 pixels at 50 pixels each. x 1 lies 3 units
    // from the left edge at -2, giving 150, and the third value is the depth from z -10.
    EXPECT_EQ(camera->WorldToScreenPoint({1, 4, 5}), Vec3(150, 400, 15));
}

TEST(Camera, PointsRaysAndTheProjectionAgree) {
    for (std::string isOrthographic : {"true", "false"}) {
        Ref<Camera> camera =
            AddCamera(R"(position="-20 20 -20" rotation="35 45 0" orthographic=")" + isOrthographic + '"');
        const Vec3 world(1, 0.5f, -2);

        Vec3 screen = camera->WorldToScreenPoint(world);
        Ray ray = camera->ScreenPointToRay(screen);
        Vec4 clip = camera->WorldToClip() * Vec4(world, 1);

        EXPECT_LT(glm::distance(camera->ScreenToWorldPoint(screen), world), 1e-3f);
        EXPECT_LT(glm::distance(ray.PointAt(glm::distance(ray.origin, world)), world), 1e-3f);
        // Dividing by w gives -1 to 1, which is moved to 0 to 1 and scaled to pixels, so the
        // matrix must agree with WorldToScreenPoint.
        EXPECT_LT(glm::distance((Vec2(clip) / clip.w + 1.0f) / 2.0f * Screen::Size(), Vec2(screen)), 0.01f);
    }
}

TEST(Camera, TheMainOneIsActiveAndDrawsToTheScreen) {
    AddCamera("")->SetTargetTexture(New<RenderTexture>());
    EXPECT_FALSE(Camera::Main());

    Ref<Camera> plain = AddCamera("");
    // Added after the plain camera, so it has to win by its tag and not by its age.
    Ref<Camera> tagged = AddCamera(R"(tag="MainCamera")");
    EXPECT_TRUE(Camera::Main() == tagged);

    tagged->GetNode().SetActive(false);
    EXPECT_TRUE(Camera::Main() == plain);
}

} // namespace
