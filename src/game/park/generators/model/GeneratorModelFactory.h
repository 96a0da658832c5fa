#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class GeneratorModelBase;
class IslandModel;

/// Makes the right kind of model for a generator's record.
class GeneratorModelFactory : public virtual Object {
public:
    static void Describe(Type<GeneratorModelFactory>& type);

    /// Empty for an id without a record. The caller adds the model to its island and gives it its zone id; a token ride
    /// has that of its record.
    Ref<GeneratorModelBase> Create(const std::string& templateId, const Ref<IslandModel>& island) const;

private:
    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
