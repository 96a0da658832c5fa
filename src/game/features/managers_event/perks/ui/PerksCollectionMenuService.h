/*
 * Declares the service that supplies the deck with one card model for each active perk. The menu
 * sees only the interface, while the implementation holds the container and the perks system.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IPerkCardWidgetModel;
class IPerksSystem;

/// The cards of the player's deck.
class IPerksCollectionMenuService : public virtual Object {
public:
    virtual List<Ref<IPerkCardWidgetModel>> PerkModels() const = 0;
};

class PerksCollectionMenuService : public IPerksCollectionMenuService {
public:
    static void Describe(Type<PerksCollectionMenuService>& type);

    List<Ref<IPerkCardWidgetModel>> PerkModels() const override;

private:
    Inject<Container> _container;
    Inject<IPerksSystem> _perksSystem;
};

} // namespace game
