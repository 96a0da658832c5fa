/*
 * Declares read access to the tables of managers and rarities, and the class that answers from the
 * injected static model. The row types are only forward-declared, so code that reads a row's
 * values has to include that row's own header.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IGeneratorManagerRarityStaticModel;
class IGeneratorManagerStaticModel;
class MarketGameStaticModel;

/// The tables of the managers. An unknown id answers nothing.
class IGeneratorManagersRepository : public virtual Object {
public:
    virtual List<std::string> GetGeneratorManagerIds() const = 0;
    virtual List<Ref<IGeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const = 0;
    // The handle can be empty, so test it before use unless the id came from
    // GetGeneratorManagerIds.
    virtual Ref<IGeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const = 0;
    virtual List<Ref<IGeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const = 0;
    // Takes the text that a manager's row gives as its rarity, such as "COMMON".
    virtual Ref<IGeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const = 0;
};

/// Reads the park's tables.
class GeneratorManagersRepository : public IGeneratorManagersRepository {
public:
    static void Describe(Type<GeneratorManagersRepository>& type);

    List<std::string> GetGeneratorManagerIds() const override;
    List<Ref<IGeneratorManagerStaticModel>> GetGeneratorManagersStaticModels() const override;
    Ref<IGeneratorManagerStaticModel> GetGeneratorManagerStaticModel(const std::string& id) const override;
    List<Ref<IGeneratorManagerRarityStaticModel>> GetRaritiesStaticModel() const override;
    Ref<IGeneratorManagerRarityStaticModel> GetRarityStaticModel(const std::string& rarity) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
