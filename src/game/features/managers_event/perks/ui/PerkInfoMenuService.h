/*
 * Declares the service that turns a perk id into a card model, so that the info menu needs neither
 * the container nor the concrete model class.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPerkCardWidgetModel;

/// The card of one perk.
class IPerkInfoMenuService : public virtual Object {
public:
    virtual Ref<IPerkCardWidgetModel> GetPerkModel(const std::string& perkId) const = 0;
};

class PerkInfoMenuService : public IPerkInfoMenuService {
public:
    static void Describe(Type<PerkInfoMenuService>& type);

    Ref<IPerkCardWidgetModel> GetPerkModel(const std::string& perkId) const override;

private:
    Inject<Container> _container;
};

} // namespace game
