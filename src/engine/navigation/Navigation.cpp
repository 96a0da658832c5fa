/*
 * Surveys the enabled footprints as outlines in the world, builds a walkable mesh from them, and
 * answers point and path questions from that mesh. The queries read only the mesh of the last
 * Rescan, so a footprint that has moved since then does not affect them. Mesh, ground and event
 * share one NavigationState, and the ground kept there is the one the mesh was built from.
 */
#include "engine/navigation/Navigation.h"

#include "engine/core/Engine.h"
#include "engine/navigation/WalkableMesh.h"
#include "engine/scene/Scene.h"

namespace engine {
namespace {

constexpr int CornersOfARound = 16;

/// Corners closer than this (in metres) to an end of the path would only make a walker twitch.
constexpr float SamePlaceDistance = 0.1f;

struct NavigationState {
    WalkableGround ground;
    std::unique_ptr<WalkableMesh> mesh;
    Event<> scanFinished;
};

List<Vec2> OutlineOf(const Footprint& footprint) {
    if (!footprint.outline.IsEmpty()) {
        return footprint.outline;
    }
    const Vec2 half = footprint.size / 2.0f;
    if (!footprint.isRound) {
        // Goes round in the same direction as the ellipse below. A size of 4 by 2 gives (-2, -1),
        // (-2, 1), (2, 1), (2, -1).
        return {-half, {-half.x, half.y}, half, {half.x, -half.y}};
    }
    List<Vec2> outline;
    for (int corner = 0; corner < CornersOfARound; ++corner) {
        const float radians = 2 * Pi * static_cast<float>(corner) / CornersOfARound;
        outline.Add(half * Vec2(std::sin(radians), std::cos(radians)));
    }
    return outline;
}

WalkableGround SurveyGround() {
    WalkableGround ground;
    for (const Ref<Footprint>& footprint : Scenes::FindComponents<Footprint>()) {
        if (!footprint->IsComponentEnabled()) {
            continue;
        }
        // The corners pass through the node's transform, but the height is taken as it stands,
        // without the node's scale.
        if (const Ref<WalkObstacle> obstacle = footprint.As<WalkObstacle>()) {
            ground.obstacles.Add({obstacle->Corners(), obstacle->height});
        } else if (footprint.As<WalkableArea>()) {
            ground.areas.Add(footprint->Corners());
        }
    }
    return ground;
}

// Leaves out the height, so a corner straight above or below an end counts as the same place.
bool IsSamePlace(Vec3 a, Vec3 b) {
    return glm::distance(Vec2(a.x, a.z), Vec2(b.x, b.z)) < SamePlaceDistance;
}

} // namespace

DESCRIBE(Footprint) {
    FIELDS(center, size, isRound, outline);
}

REGISTER(WalkableArea);

DESCRIBE(WalkObstacle) {
    FIELDS(height);
}

List<Vec3> Footprint::Corners() const {
    return OutlineOf(*this).Select(
        [this](Vec2 corner) { return GetNode().TransformPoint(center + Vec3(corner.x, 0, corner.y)); });
}

void Navigation::Rescan() {
    // Building the mesh takes several frames' time, and most purchases change no footprint.
    NavigationState& state = PerRun<NavigationState>();
    if (WalkableGround ground = SurveyGround(); !state.mesh || ground != state.ground) {
        // Built before the ground is stored: if the constructor throws, the old mesh and its
        // ground stay a pair.
        state.mesh = std::make_unique<WalkableMesh>(ground);
        state.ground = std::move(ground);
    }
    ScanFinished().Invoke();
}

Event<>& Navigation::ScanFinished() {
    return PerRun<NavigationState>().scanFinished;
}

std::optional<Vec3> Navigation::NearestPoint(Vec3 point) {
    const std::unique_ptr<WalkableMesh>& mesh = PerRun<NavigationState>().mesh;
    return mesh ? mesh->NearestPoint(point) : std::nullopt;
}

List<Vec3> Navigation::FindPath(Vec3 from, Vec3 to) {
    List<Vec3> path{from};
    if (const std::unique_ptr<WalkableMesh>& mesh = PerRun<NavigationState>().mesh) {
        for (Vec3 corner : mesh->FindCorners(from, to)) {
            if (!IsSamePlace(corner, from) && !IsSamePlace(corner, to)) {
                path.Add(corner);
            }
        }
    }
    path.Add(to);
    return path;
}

} // namespace engine
