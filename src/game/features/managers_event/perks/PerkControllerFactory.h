#pragma once

#include "game/Game.h"

namespace game {

class IPerkController;
class IPerkStaticModel;

/// Makes the controller that a perk's rule asks for, with no copy held.
class IPerkControllerFactory : public virtual Object {
public:
    virtual Ref<IPerkController> CreateController(const Ref<IPerkStaticModel>& staticModel) const = 0;
};

class PerkControllerFactory : public IPerkControllerFactory {
public:
    static void Describe(Type<PerkControllerFactory>& type);

    Ref<IPerkController> CreateController(const Ref<IPerkStaticModel>& staticModel) const override;

private:
    Inject<Container> _container;
};

} // namespace game
