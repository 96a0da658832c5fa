#pragma once

#include "game/Game.h"

namespace game {

/// Anything that a view can show.
class IModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual void SetId(const std::string& id) = 0;
};

} // namespace game
