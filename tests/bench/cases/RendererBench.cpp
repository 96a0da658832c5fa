/*
 * Measures whole drawn frames of a sample scene filled with walking figures, using the engine
 * alone without the game. The scene, the figures and the renderer are set up once; a few frames
 * then run untimed before the measured ones. Three arguments set the number of figures, the size
 * of the camera's view and the smoothing of edges, and two values for each make eight runs.
 */
#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "engine/render/Camera.h"
#include "engine/render/Renderer.h"
#include "engine/render/models/Model.h"
#include "engine/scene/Scene.h"
#include "platform/window/OffscreenContext.h"

#include <GLES3/gl3.h>
#include <benchmark/benchmark.h>

using namespace engine;

namespace {

constexpr int Looks = 10;
constexpr int WarmUpFrames = 5;
constexpr float FieldHalfWidth = 20;

/// Walks in a small circle, bobbing.
class Stroller : public Component {
    void OnUpdate() override {
        _angle += Time::DeltaTime() * 40;
        // The offset of 2 turns together with the figure, which keeps it on a circle of radius 2
        // around its centre. At 40 degrees a second one round takes 9 seconds. The absolute sine
        // never lifts it by more than 0.1 or sinks it below the ground.
        Quat facing = AngleAxis(_angle, {0, 1, 0});
        GetNode().SetLocalRotation(facing);
        GetNode().SetLocalPosition(_center + facing * Vec3(-2, std::abs(std::sin(_angle / 4)) * 0.1f, 0));
    }

    Vec3 _center{Random::Range(-FieldHalfWidth, FieldHalfWidth), 0, Random::Range(-FieldHalfWidth, FieldHalfWidth)};
    float _angle = Random::Range(0.0f, 360.0f);
};

/// One whole frame of the sample park at 540 x 960: stepping, drawing, and waiting for the picture.
void CrowdedPark(benchmark::State& state) {
    platform::OffscreenContext::Require();
    Engine engine({.seed = 1, .steppedClockStart = 0});
    Scenes::Load("SamplePark");
    // The scene's own visitors are hidden, so that the crowd has just the size asked for.
    Scenes::FindNode("Visitors")->SetActive(false);
    Camera::Main()->SetOrthographicSize(state.range(1));
    for (int i = 0; i < state.range(0); ++i) {
        Ref<Node> figure = Node::Create("Figure");
        // The looks take turns from visitor_1 to visitor_10, and the eleventh figure, with `i` at
        // 10, gets visitor_1 again.
        figure->AddComponent<Model>()->SetModel(fmt::format("visitor_{}", 1 + i % Looks));
        figure->AddComponent<Stroller>();
    }

    Renderer renderer;
    renderer.SetSmoothEdges(state.range(2) != 0);
    auto runFrame = [&] {
        engine.Step();
        renderer.DrawFrame();
        glFinish();
    };
    // Work that is done only on first use falls into these frames and not into the timed ones.
    for (int frame = 0; frame < WarmUpFrames; ++frame) {
        runFrame();
    }
    for (auto _ : state) {
        runFrame();
    }
    state.counters["draw calls"] = renderer.Stats().drawCalls;
    state.counters["triangles"] = renderer.Stats().triangles;
}

BENCHMARK(CrowdedPark)
    ->ArgNames({"figures", "view", "smooth"})
    ->ArgsProduct({{300, 1500}, {18, 40}, {0, 1}})
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();

} // namespace
