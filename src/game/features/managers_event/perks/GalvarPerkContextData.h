#pragma once

#include "game/Game.h"

namespace game {

class GeneratorControllerBase;
class IGeneratorManagerController;
class IPeopleController;

/// What a perk is asked about: one visitor at one ride.
class IPerkContextData : public virtual Object {
public:
    virtual Ref<IPeopleController> People() const = 0;
    /// May be empty.
    virtual Ref<IGeneratorManagerController> Manager() const = 0;
    virtual Ref<GeneratorControllerBase> Generator() const = 0;
    /// The manager's own, whatever rarity a perk forces on them.
    virtual std::string Rarity() const = 0;
    virtual std::string Affinity() const = 0;
};

class GalvarPerkContextData : public IPerkContextData {
public:
    GalvarPerkContextData(Ref<IPeopleController> people, Ref<IGeneratorManagerController> manager,
                          Ref<GeneratorControllerBase> generator);

    Ref<IPeopleController> People() const override { return _people; }
    Ref<IGeneratorManagerController> Manager() const override { return _manager; }
    Ref<GeneratorControllerBase> Generator() const override { return _generator; }
    std::string Rarity() const override;
    std::string Affinity() const override;

private:
    Ref<IPeopleController> _people;
    Ref<IGeneratorManagerController> _manager;
    Ref<GeneratorControllerBase> _generator;
};

} // namespace game
