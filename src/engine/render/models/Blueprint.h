#pragma once

#include "engine/render/Mesh.h"
#include "engine/render/models/Curve.h"

namespace engine::models {

/// How a part of a model moves by itself. Waves repeat every `period` seconds.
struct Motion {
    bool IsAny() const;

    /// The place on the track after some time.
    Curve::Station StationAt(double seconds) const;

    Vec3 spin{0};  ///< Degrees a second around each axis.
    Vec3 swing{0}; ///< Degrees to either side.
    Vec3 bob{0};   ///< Units to either side.
    Vec3 pulse{0}; ///< The share by which it grows and shrinks.
    float period = 2;
    float phase = 0;                    ///< The share of a period by which it is ahead.
    std::shared_ptr<const Curve> track; ///< Followed once a period.
    std::vector<float> lapShares;       ///< The share of a period after which each of the track's stations is reached.
    float behind = 0;                   ///< Units by which it trails on the track.
    bool staysLevel = false;            ///< Keeps its bearing in the model however its parents turn, like a gondola.
    bool isAlways = false;              ///< Goes on while the ride stands still, like a flag.
};

/// Where a part stands in its parent.
struct Pose {
    Vec3 position{0};
    Quat rotation = NoRotation;
    Vec3 scale{1};
};

/// A model as it was built from its file: a tree of parts, each of which becomes a node.
struct Blueprint {
    /// Whether this or any part below it moves.
    bool HasMotion() const;

    /// After moving for some time; `strength` from 0 to 1 scales the waves.
    Pose PoseAt(double seconds, float strength) const;

    /// All active parts at rest, in one piece.
    Mesh::Looks Flattened() const;

    std::string name;
    Vec3 position{0};
    Quat rotation = NoRotation;
    bool isActive = true;
    Ref<Mesh> mesh; ///< Empty for a mere point, such as a seat.
    Motion motion;
    std::vector<Blueprint> parts;
};

} // namespace engine::models
