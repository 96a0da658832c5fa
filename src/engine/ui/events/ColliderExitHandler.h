#pragma once

#include "engine/core/Object.h"

namespace engine {

/// The finger that pressed a collider of this very node has slid off it, or has been lifted. It is told once for a
/// press; on lifting, after `OnColliderUp`.
class IColliderExitHandler : public virtual Object {
public:
    virtual void OnColliderExit() = 0;
};

} // namespace engine
