#pragma once

#include "game/Game.h"

namespace game::modules {

/// How visitors leave the stars that pay for orders.
class IOrderSettingsStaticModel : public virtual Object {
public:
    virtual float ClientStarChance() const = 0;
    virtual int ClientStarAmount() const = 0;
};

/// The board of orders.
class IOrderSystem : public virtual Object {
public:
    virtual bool IsActive() const = 0;
    virtual Ref<IOrderSettingsStaticModel> GetDefaultSettings() const = 0;
};

/// Binds the orders.
struct OrderModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game::modules
