/*
 * Declares the interface through which a vault reports that it was emptied, and the implementation
 * that uses the tutorial and market systems.
 */
#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;
class TutorialSystem;

/// Tells the tutorials and the statistics of emptied vaults.
class IGeneratorVaultEventsEmitter : public virtual Object {
public:
    // The vault calls this after it has reset itself and added the money, so amount is already
    // paid.
    virtual void OnVaultMoneyCollected(const std::string& generatorId, double amount) = 0;
};

class GeneratorVaultEventsEmitter : public IGeneratorVaultEventsEmitter {
public:
    static constexpr const char* TUTORIAL_EVENT = "Shop/Vault/Collect";

    static void Describe(Type<GeneratorVaultEventsEmitter>& type);

    void OnVaultMoneyCollected(const std::string& generatorId, double amount) override;

private:
    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
