#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// A quest, as the popup that removes it shows it.
class IBaseQuestModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    /// From 0 to 1, and as "3/10".
    virtual float Progress() const = 0;
    virtual std::string VisualProgress() const = 0;
};

} // namespace game
