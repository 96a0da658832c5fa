/*
 * Declares a welcome menu's model and service, each as an interface with one implementation. The
 * menu first asks the service for a model, reads the name and picture from it, and on closing
 * returns to the service with the node that the money starts from.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class CurrencyRewardsUseCases;
class IEvolutionUIService;
class MarketSystem;

/// The island that the player has reached.
class IParkWelcomeMenuUIModel : public virtual Object {
public:
    virtual std::string ParkName() const = 0;
    virtual Ref<Sprite> ParkIllustration() const = 0;
};

/// What the menu asks of the park.
class IParkWelcomeMenuUIService : public virtual Object {
public:
    virtual Ref<IParkWelcomeMenuUIModel> GetMenuUIModel() const = 0;
    // ParkWelcomeMenu calls this from PreHide, before the menu has gone, and passes a node of its
    // own as the source.
    virtual void ClaimInitialMoney(const Ref<Node>& source) = 0;
};

/// The current island.
class ParkWelcomeMenuUIModel : public IParkWelcomeMenuUIModel {
public:
    static void Describe(Type<ParkWelcomeMenuUIModel>& type);

    std::string ParkName() const override;
    Ref<Sprite> ParkIllustration() const override;

private:
    // The sole member is a service, so the model holds no copy of a name or picture that could
    // become stale.
    Inject<IEvolutionUIService> _evolutionUIService;
};

/// Hands over the island's initial money.
class ParkWelcomeMenuUIService : public IParkWelcomeMenuUIService {
public:
    static void Describe(Type<ParkWelcomeMenuUIService>& type);

    Ref<IParkWelcomeMenuUIModel> GetMenuUIModel() const override;
    void ClaimInitialMoney(const Ref<Node>& source) override;

private:
    Inject<Container> _diContainer;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
