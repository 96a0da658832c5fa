#pragma once

#include "game/Game.h"

namespace game {

class GeneratorDecorationsService;
class ITokenGeneratorSlotSystem;
class MarketSystem;

/// Hears of token rides that enter and leave their slots.
class IGeneratorTokenEventListener : public virtual Object {
public:
    virtual void OnGeneratorTokenActivated(const std::string& generatorId, int level) = 0;
    virtual void OnGeneratorTokenDeactivated(const std::string& generatorId) = 0;
};

/// Keeps the island's list of token rides, and their decorations, up to date.
class GeneratorTokenEventListener : public IGeneratorTokenEventListener {
public:
    static void Describe(Type<GeneratorTokenEventListener>& type);

    void OnGeneratorTokenActivated(const std::string& generatorId, int level) override;
    void OnGeneratorTokenDeactivated(const std::string& generatorId) override;

private:
    Inject<GeneratorDecorationsService> _decorationsService;
    Inject<MarketSystem> _marketSystem;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
};

} // namespace game
