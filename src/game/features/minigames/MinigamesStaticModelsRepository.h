#pragma once

#include "game/Game.h"

namespace game {

class IMinigameStaticModel;
class MarketGameStaticModel;

/// Finds the kinds of minigames in the tables.
class IMinigamesStaticModelsRepository : public virtual Object {
public:
    /// An unknown template is logged, and gives nothing.
    virtual Ref<IMinigameStaticModel> GetStaticModel(const std::string& minigameId) const = 0;
};

class MinigamesStaticModelsRepository : public IMinigamesStaticModelsRepository {
public:
    static void Describe(Type<MinigamesStaticModelsRepository>& type);

    Ref<IMinigameStaticModel> GetStaticModel(const std::string& minigameId) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
