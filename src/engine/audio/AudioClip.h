#pragma once

#include "engine/core/Type.h"

#include <memory>

namespace engine {

struct Score;

/// A sound or a piece of music, by its name in content/sounds. It is synthesised when a device first plays it.
class AudioClip : public virtual Object {
public:
    static void Describe(Type<AudioClip>& type);

    /// The names of all sounds.
    static List<std::string> Names();

    AudioClip(std::string name, std::shared_ptr<const Score> score);

    const std::string& Name() const { return _name; }

    /// In seconds.
    float Length() const;

    /// Of one round, when it plays in a loop.
    float LoopLength() const;
    const std::shared_ptr<const Score>& GetScore() const { return _score; }

private:
    std::string _name;
    std::shared_ptr<const Score> _score;
};

} // namespace engine
