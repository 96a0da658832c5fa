/*
 * Works out where the parts of a model are, either moving at a given time or at rest in one piece.
 * PoseAt() turns time into a share of the period, which drives both the waves and the lap along a
 * track. Flattened() walks the tree and gathers the transformed meshes.
 */
#include "engine/render/models/Blueprint.h"

#include <glm/ext/matrix_transform.hpp>

namespace engine::models {
namespace {

float ShareOfPeriod(const Motion& motion, double seconds) {
    // Doubles keep the fraction exact after long running. With period 2 and phase 0.25, 5 seconds
    // give 2.75 periods, so 0.75.
    double periods = seconds / motion.period + motion.phase;
    return static_cast<float>(periods - std::floor(periods));
}

void AppendParts(const Blueprint& part, const Mat4& placement, Mesh::Looks& whole) {
    if (part.mesh) {
        whole.near.Append(part.mesh->GetLooks().near, placement);
        whole.glass.Append(part.mesh->GetLooks().glass, placement);
    }
    for (const Blueprint& child : part.parts) {
        if (child.isActive) {
            Quat rotation = child.rotation;
            if (child.motion.staysLevel) {
                // Cancels the parents' turning. quat_cast needs a pure rotation, which holds
                // because placements are built from shifts and rotations alone.
                rotation = glm::inverse(glm::quat_cast(placement)) * rotation;
            }
            AppendParts(child, glm::translate(placement, child.position) * glm::mat4_cast(rotation), whole);
        }
    }
}

} // namespace

bool Motion::IsAny() const {
    return spin != Vec3(0) || swing != Vec3(0) || bob != Vec3(0) || pulse != Vec3(0) || track || staysLevel;
}

Curve::Station Motion::StationAt(double seconds) const {
    float share = ShareOfPeriod(*this, seconds);
    // Leaving out both ends of the list keeps `to - 1` and `to` valid. With shares 0, 0.25, 1 and
    // distances 0, 10, 20, a share of 0.625 falls halfway through the second stretch, at 15.
    size_t to = std::upper_bound(lapShares.begin() + 1, lapShares.end() - 1, share) - lapShares.begin();
    float between = InverseLerp(lapShares[to - 1], lapShares[to], share);
    return track->At(Lerp(track->Stations()[to - 1].distance, track->Stations()[to].distance, between) - behind);
}

bool Blueprint::HasMotion() const {
    return motion.IsAny() || std::ranges::any_of(parts, &Blueprint::HasMotion);
}

Pose Blueprint::PoseAt(double seconds, float strength) const {
    Pose pose{position, rotation};
    if (motion.track) {
        Curve::Station station = motion.StationAt(seconds);
        pose = {station.position, LookRotation(station.forward, station.up)};
    }
    float wave = std::sin(2 * Pi * ShareOfPeriod(motion, seconds)) * strength;
    // Wrapped in doubles before narrowing, so long spins stay smooth: 90 degrees a second for 10
    // seconds is 900, hence 180.
    Vec3 turned(glm::mod(glm::dvec3(motion.spin) * seconds, 360.0));
    pose.position += pose.rotation * motion.bob * wave;
    pose.rotation = pose.rotation * FromEuler(motion.swing * wave) * FromEuler(turned);
    pose.scale += motion.pulse * wave;
    return pose;
}

Mesh::Looks Blueprint::Flattened() const {
    Mesh::Looks whole;
    AppendParts(*this, Mat4(1), whole);
    return whole;
}

} // namespace engine::models
