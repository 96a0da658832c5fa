#pragma once

#include "game/Game.h"

namespace game {

class GeneratorManagerRarityStaticModel;
class GeneratorManagerStaticModel;
class MarketGameStaticModel;

/// The tables of the managers. An unknown id answers nothing.
class IGeneratorManagersRepository : public virtual Object {
public:
    virtual List<std::string> GetGeneratorManagerIds() const = 0;
    virtual List<Ref<GeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const = 0;
    virtual Ref<GeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const = 0;
    virtual List<Ref<GeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const = 0;
    virtual Ref<GeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const = 0;
};

/// Reads the park's tables.
class GeneratorManagersRepository : public IGeneratorManagersRepository {
public:
    static void Describe(Type<GeneratorManagersRepository>& type);

    List<std::string> GetGeneratorManagerIds() const override;
    List<Ref<GeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const override;
    Ref<GeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const override;
    List<Ref<GeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const override;
    Ref<GeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
