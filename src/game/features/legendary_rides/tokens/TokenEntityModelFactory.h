#pragma once

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"

namespace game {

class ITokenEntityStaticModelsRepository;
class MarketGameDynamicModel;

/// Makes the model of an entity over what the server has told of it.
class ITokenEntityModelFactory : public virtual Object {
public:
    virtual Ref<ITokenEntityModel> Create(const std::string& id) = 0;
};

/// Joins an entity's row and the player's data.
class TokenEntityModelFactory : public ITokenEntityModelFactory {
public:
    static void Describe(Type<TokenEntityModelFactory>& type);

    Ref<ITokenEntityModel> Create(const std::string& id) override;

private:
    Inject<ITokenEntityStaticModelsRepository> _repository;
    Inject<MarketGameDynamicModel> _dynamicModel;
};

} // namespace game
