#pragma once

#include "game/Game.h"

namespace game::modules {

/// The state of a manager.
class IGeneratorManagerModel : public virtual Object {
public:
    virtual int Level() const = 0;
};

/// One manager.
class IGeneratorManagerController : public virtual Object {
public:
    virtual Ref<IGeneratorManagerModel> Model() const = 0;
};

/// The managers that the player can collect.
class IGeneratorManagersSystem : public virtual Object {
public:
    virtual Ref<IGeneratorManagerController> Find(const std::string& id) const = 0;
};

} // namespace game::modules
