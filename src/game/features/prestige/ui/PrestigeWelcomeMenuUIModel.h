/*
 * Separates what the welcome menu shows from where it comes from: the menu holds the interface,
 * and the implementation derives its answers from the market system and the evolution service.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IEvolutionUIService;
class MarketSystem;

// The order matters, because the menu casts the state to an index into its list of money nodes:
// DEFAULT takes entry 0 and NO_EARNINGS entry 1. A state put in between would shift the later
// ones.
enum class ePrestigeWelcomeMenuState { DEFAULT, NO_EARNINGS };
ENUM_NAMES(ePrestigeWelcomeMenuState, DEFAULT, NO_EARNINGS);

/// The evolution that the park has reached.
class IPrestigeWelcomeMenuUIModel : public virtual Object {
public:
    virtual std::string EvolutionName() const = 0;
    virtual double MultiplierAmount() const = 0;
    virtual Ref<Sprite> EvolutionIcon() const = 0;
    virtual Ref<Sprite> IslandIcon() const = 0;
    virtual Ref<Sprite> DioramaIcon() const = 0;
    virtual std::string ParkName() const = 0;
    virtual bool HasNewRide() const = 0;
    // The menu asks for this even when HasNewRide is false, so it must return something then too.
    virtual std::string NewRideName() const = 0;
    virtual ePrestigeWelcomeMenuState State() const = 0;
};

/// The current evolution.
class PrestigeWelcomeMenuUIModel : public IPrestigeWelcomeMenuUIModel {
public:
    static void Describe(Type<PrestigeWelcomeMenuUIModel>& type);

    std::string EvolutionName() const override;
    double MultiplierAmount() const override;
    Ref<Sprite> EvolutionIcon() const override;
    Ref<Sprite> IslandIcon() const override;
    Ref<Sprite> DioramaIcon() const override;
    std::string ParkName() const override;
    bool HasNewRide() const override;
    std::string NewRideName() const override;
    ePrestigeWelcomeMenuState State() const override;

private:
    int Evolution() const;

    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
};

} // namespace game
