#pragma once

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"

namespace game {

class GameTokenEntityStaticModel;
class MarketGameStaticModel;

/// The table of the token entities.
class ITokenEntityStaticModelsRepository : public virtual Object {
public:
    virtual List<std::string> AllIds() const = 0;

    /// Empty for an unknown id.
    virtual Ref<ITokenEntityStaticModel> Get(const std::string& id) const = 0;
};

/// Reads the park's table.
class TokenEntityStaticModelsRepository : public ITokenEntityStaticModelsRepository {
public:
    static void Describe(Type<TokenEntityStaticModelsRepository>& type);

    List<std::string> AllIds() const override;
    Ref<ITokenEntityStaticModel> Get(const std::string& id) const override;

private:
    virtual Ref<ITokenEntityStaticModel> Wrap(const Ref<GameTokenEntityStaticModel>& row) const;

    Inject<MarketGameStaticModel> _staticModel;
};

/// The same, with each row's kind.
class GalvoraTokenEntityStaticModelsRepository : public TokenEntityStaticModelsRepository {
private:
    Ref<ITokenEntityStaticModel> Wrap(const Ref<GameTokenEntityStaticModel>& row) const override;
};

} // namespace game
