/*
 * Moves a sign around in front of a camera and checks that it vanishes once a part of it slips
 * under the frame. One engine step follows each move, and the alpha, the touch blocking and the
 * drawn colour must then agree.
 */
#include "engine/render/Screen.h"
#include "engine/render/flat/WorldFlat.h"
#include "engine/scene/Assets.h"
#include "engine/ui/CanvasGroup.h"
#include "game/Game.h"

#include <gtest/gtest.h>

namespace game {
namespace {

TEST(FadesUnderHudTest, WhatSlipsUnderTheFrameFadesAndTakesNoTouches) {
    const Ref<Node> world = Instantiate(Assets::ParsePrefab(R"(
        <Node>
          <Camera position="0 0 -10" orthographicSize="10"/>
          <Node name="Sign" as="CanvasGroup FadesUnderHud" _group="." _size="4 2"><SpriteRenderer/></Node>
        </Node>)"));
    const Ref<CanvasGroup> sign = world->GetComponentInChildren<CanvasGroup>();
    const auto expectAt = [&](Vec3 position, bool isShown) {
        sign->GetNode().SetPosition(position);
        Engine::Current().Step();
        EXPECT_EQ(sign->Alpha(), isShown ? 1 : 0) << position.x << " " << position.y;
        EXPECT_EQ(sign->BlocksRaycasts(), isShown);
        EXPECT_EQ(world->GetComponentInChildren<WorldFlat>()->GetColor().a, isShown ? 1 : 0);
    };
    expectAt({0, 0, 0}, true);
    // The sign is 4 wide, so its right edge is at 7 although its centre is still well inside.
    expectAt({5, 0, 0}, false);
    expectAt({0, 9, 0}, false);
    expectAt({0, -6, 0}, false);
    expectAt({1, 3, 0}, true);

    Screen::SetSize(1920, 1080); // The frame is no wider in a wide window.
    // Half the view is now 10 * 1920 / 1080, about 17.8 units wide. The sign at 13 ends at 15 and
    // shows; at -17 it reaches -19.
    expectAt({13, 0, 0}, true);
    expectAt({-17, 0, 0}, false);
}

} // namespace
} // namespace game
