#pragma once

#include "engine/animation/AnimationClip.h"
#include "engine/scene/Node.h"

#include <memory>
#include <vector>

namespace engine {

class PuppetChannel;

/// The fields that clips move at and below one node. Each is looked up when a clip first needs it, so that posing
/// searches for nothing.
class Puppet {
public:
    explicit Puppet(Node& root);
    ~Puppet();

    void Pose(const AnimationClip& clip, float time);

    /// Puts every number back as it was before it was animated.
    void Restore();

private:
    struct Casting {
        const AnimationClip* clip;
        std::vector<PuppetChannel*> channels; ///< One for each track; null where there is nothing to move.
    };

    size_t CastingOf(const AnimationClip& clip);
    PuppetChannel* ChannelOf(const AnimationClip::Track& track);

    Node& _root;
    std::vector<std::unique_ptr<PuppetChannel>> _channels;
    std::vector<Casting> _castings;
};

} // namespace engine
