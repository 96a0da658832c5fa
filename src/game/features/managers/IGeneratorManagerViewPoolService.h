#pragma once

#include "game/Game.h"

namespace game {

class GeneratorManagerView;

/// Lends out the managers' figures.
class IGeneratorManagerViewPoolService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Empty for a manager that has no figure.
    virtual Ref<GeneratorManagerView> Spawn(const std::string& managerId) = 0;
    virtual void Despawn(const Ref<GeneratorManagerView>& view) = 0;
};

} // namespace game
