#pragma once

#include "game/Game.h"

namespace game {

class GeneratorModelBase;

/// The highest level that the island's evolution allows a generator.
class IGeneratorMaxLevelService : public virtual Object {
public:
    virtual int GetGeneratorMaxLevel(const GeneratorModelBase& generator) const = 0;
};

/// Reads the highest level from the generator's table by evolution.
class GeneratorMaxLevelService : public IGeneratorMaxLevelService {
public:
    int GetGeneratorMaxLevel(const GeneratorModelBase& generator) const override;
};

} // namespace game
