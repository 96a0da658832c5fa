#pragma once

#include "game/Game.h"

namespace game::modules {

/// The authored side of a token entity.
class ITokenEntityStaticModel : public virtual Object {
public:
    virtual int MaxLevel() const = 0;
};

/// The state of a token entity.
class ITokenEntityModel : public virtual Object {
public:
    virtual Ref<ITokenEntityStaticModel> StaticModel() const = 0;
    virtual int Level() const = 0;
};

/// One token entity.
class ITokenEntityController : public virtual Object {
public:
    virtual Ref<ITokenEntityModel> Model() const = 0;
};

/// Everything that levels up with tokens.
class ITokenEntitySystem : public virtual Object {
public:
    virtual Ref<ITokenEntityController> Get(const std::string& id) const = 0;
};

} // namespace game::modules
