/*
 * Declares the interface that takes news of a building's levels, and the emitter that forwards it
 * to the systems it has injected.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IInterstitialEventsListener;
class IProfitsWorldViewSystem;
class MarketSystem;

/// Tells other modules of a building's levels.
class IGeneratorEventsEmitter : public virtual Object {
public:
    virtual void OnGeneratorLevelUp(const std::string& generatorId) = 0;
    /// The level begins a tier.
    virtual void OnGeneratorProductLevelUp(const std::string& generatorId) = 0;
    virtual void OnGeneratorVisualsChanged(const std::string& generatorId) = 0;
};

class GeneratorEventsEmitter : public IGeneratorEventsEmitter {
public:
    static void Describe(Type<GeneratorEventsEmitter>& type);

    // A plain level up is forwarded to nobody; the interface still requires the method, so it is
    // empty here.
    void OnGeneratorLevelUp(const std::string& generatorId) override {}
    void OnGeneratorProductLevelUp(const std::string& generatorId) override;
    // Asks for new profit views, whichever building has changed.
    void OnGeneratorVisualsChanged(const std::string& generatorId) override;

private:
    Inject<IInterstitialEventsListener> _interstitialEventsListener;
    Inject<MarketSystem> _marketSystem;
    Inject<IProfitsWorldViewSystem> _profitsWorldViewSystem;
};

} // namespace game
