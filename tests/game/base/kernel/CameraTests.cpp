/*
 * Drives the game camera in a small scene, by simulated fingers or direct calls, and checks where
 * it ends up. The fixture puts the camera and its two controllers on one node and notes the
 * position once the first frames have run. Each test then moves the camera, lets the engine run so
 * that glides and tweens can finish, and compares positions. The last test has a scene of its own,
 * for a node that copies a camera's rotation.
 */
#include "engine/render/Camera.h"
#include "engine/scene/Assets.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/cameras/CameraZoomController.h"
#include "support/Fingers.h"

namespace game {
namespace {

class KernelCameraTest : public testing::Test {
protected:
    void SetUp() override {
        // The dots make the Eye node refer to itself, as it carries the camera and both
        // controllers. The image along the bottom is the control on which a drag must not pan.
        const Ref<Node> root = Instantiate(Assets::ParsePrefab(R"(
            <Node>
              <Node name="Min" position="-160 0 -160"/>
              <Node name="Max" position="-70 0 -70"/>
              <Node name="Eye" position="-58 57 -58" rotation="35 45 0" as="Camera CameraZoomController CameraMovementController"
                    CameraZoomController.Camera="." cameraMovement="." cameraZoom="." _zoom="10 30"
                    _cameraBound1="Min" _cameraBound2="Max"/>
              <Canvas><Image anchor="bottom" size="1080 300"/></Canvas>
            </Node>)"));
        movement = root->GetComponentInChildren<CameraMovementController>();
        zoom = root->GetComponentInChildren<CameraZoomController>();
        Engine::Current().Run(0.1);
        // Read after the run, so that what the first frames do to the position does not count as a
        // pan.
        start = Position();
    }

    Vec3 Position() const { return movement->GetNode().Position(); }

    Ref<CameraMovementController> movement;
    Ref<CameraZoomController> zoom;
    Vec3 start{};
};

TEST_F(KernelCameraTest, ADragPansAndGlidesToAStop) {
    fingers::Slide({400, 500}, {200, 500});
    fingers::Up({200, 500});
    // The position at release separates the pan under the finger from the glide that follows it.
    const Vec3 released = Position();
    Engine::Current().Run(3);

    // The camera is turned by 45 degrees, so sideways movement is measured along its own right
    // axis, not along x.
    const Vec3 right = movement->GetNode().Right();
    EXPECT_GT(glm::dot(released - start, right), 1);
    EXPECT_GT(glm::dot(Position() - released, right), 1);
    EXPECT_EQ(movement->Status(), CameraMovementController::enumStatus::NONE);
}

TEST_F(KernelCameraTest, ItStopsAtTheBoundsAndAnIslandsOwnGoFirst) {
    // No engine run follows, so the move has to take effect within the call.
    movement->MoveTween({500, 0, 0}, false, 0);
    EXPECT_FLOAT_EQ(Position().x, -70);

    const Ref<Node> islandMax = Node::Create("IslandMax");
    islandMax->SetPosition({-100, 0, -100});
    // The priority bound wins over the -70 of the Max node, and the camera is brought back to
    // -100.
    movement->priorityBound2 = islandMax;
    movement->ApplyMovement({-50, 0});
    Engine::Current().Run(1);
    EXPECT_FLOAT_EQ(Position().x, -100);

    const Ref<Node> nearestLeft = Node::Create("NearestLeft");
    nearestLeft->SetPosition(Position() - movement->GetNode().Right() * 2.0f);
    movement->viewBound1 = nearestLeft;
    movement->viewBound2 = islandMax;
    // With this rotation (-500, 0, 500) points straight to the camera's left, where the new view
    // bound lies two units away. A zero projection on the right axis means that it stopped level
    // with that bound.
    movement->MoveTween({-500, 0, 500}, false, 0);
    EXPECT_NEAR(glm::dot(Position() - nearestLeft->Position(), movement->GetNode().Right()), 0, 0.01f);
}

TEST_F(KernelCameraTest, NeitherADragFromAControlNorOneInTheTutorialPans) {
    // This drag begins on the image; the later one begins beside it, but after the tutorial has
    // switched panning off.
    fingers::Slide({270, 40}, {270, 700});
    fingers::Up({270, 700});
    movement->OnDisableFromTutorial();
    fingers::Slide({400, 500}, {200, 500});
    fingers::Up({200, 500});
    EXPECT_LT(glm::distance(Position(), start), 0.01f);
}

TEST_F(KernelCameraTest, APinchZoomsWithoutPanningAndSoDoesTheWheel) {
    fingers::Down({250, 500}, 0);
    fingers::Down({290, 500}, 1);
    // The distance between the fingers grows from 40 to 190 pixels. While both are down the
    // movement controller must not listen, or the pinch would pan too.
    fingers::Move({440, 500}, 1);
    EXPECT_FALSE(movement->ListeningEvents());
    fingers::Up({440, 500}, 1);
    fingers::Up({250, 500}, 0);
    EXPECT_NEAR(movement->CurrentCamera()->OrthographicSize(), 16, 0.01f);
    EXPECT_LT(glm::distance(Position(), start), 0.01f);

    // The wheel turn is far larger than the range, so the factor must stop at exactly 1.
    Input::FeedWheel(-1000, {270, 500});
    Engine::Current().Run(0.5);
    EXPECT_EQ(zoom->CurrentZoomFactor(), 1);
    EXPECT_TRUE(movement->ListeningEvents());
}

TEST_F(KernelCameraTest, AFocusBringsThePointToTheMiddle) {
    bool hasArrived = false;
    movement->FocusOnWorldPointAnimated({7, 0, -3}, 0.5f, Unowned([&] { hasArrived = true; }));
    Engine::Current().Run(0.6);
    // The camera looks down at an angle, so the test compares the point it looks at, not its
    // position.
    const Vec3 focus = CameraMovementController::CalculateFocusedPoint(*movement->CurrentCamera());
    EXPECT_LT(glm::distance(focus, Vec3(7, 0, -3)), 0.01f);
    EXPECT_TRUE(hasArrived);
}

TEST(FaceActiveCameraTest, ASignWaitsForTheParksCameraWhileTheGlobeIsOpen) {
    const Ref<Node> globe = Instantiate(Assets::ParsePrefab(R"(<Camera name="Globe" rotation="0 120 0"/>)"));
    const Ref<Node> sign = Instantiate(Assets::ParsePrefab(R"(<Node as="FaceActiveCamera"/>)"));
    Engine::Current().Run(0.1);
    // The globe's camera lacks the MainCamera tag, so the sign keeps the identity rotation until a
    // tagged camera exists.
    EXPECT_EQ(sign->Rotation(), Quat(1, 0, 0, 0));

    Destroy(*globe);
    const Ref<Node> park =
        Instantiate(Assets::ParsePrefab(R"(<Camera name="World" tag="MainCamera" rotation="35 45 0"/>)"));
    Engine::Current().Run(0.1);
    EXPECT_EQ(sign->Rotation(), park->Rotation());
}

} // namespace
} // namespace game
