#pragma once

#include "game/Game.h"

namespace game {

/// A manager that the player can collect.
class IGeneratorManagerStaticModel : public virtual Object {
public:
    virtual const std::string& Id() const = 0;
    virtual const std::string& Rarity() const = 0;
    virtual const std::string& Icon() const = 0;
    virtual const std::string& BonusIcon() const = 0;
    /// "Generator" for one who runs a ride, else "Independent".
    virtual const std::string& Type() const = 0;
};

/// A row of "generatorManagers".
class GeneratorManagerStaticModel : public IGeneratorManagerStaticModel {
public:
    static void Describe(engine::Type<GeneratorManagerStaticModel>& type);

    const std::string& Id() const override { return id; }
    const std::string& Rarity() const override { return rarity; }
    const std::string& Icon() const override { return icon; }
    const std::string& BonusIcon() const override { return bonus_icon; }
    const std::string& Type() const override { return type; }

    std::string id;
    std::string rarity;
    std::string type;
    std::string icon;
    std::string bonus_icon;
};

} // namespace game
