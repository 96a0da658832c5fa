#pragma once

#include "game/Game.h"

namespace game {

class IFakeRankingBotStaticModel;
class IFakeRankingStaticModel;
class MarketGameStaticModel;

/// Reads the rankings' tables. An id that is not there gives nothing.
class IFakeRankingRepository : public virtual Object {
public:
    virtual Ref<IFakeRankingBotStaticModel> GetBotStaticModel(const std::string& id) const = 0;
    virtual Ref<IFakeRankingStaticModel> GetRankingStaticModel(const std::string& id) const = 0;
};

/// Reads the park's tables.
class FakeRankingRepository : public IFakeRankingRepository {
public:
    static void Describe(Type<FakeRankingRepository>& type);

    Ref<IFakeRankingBotStaticModel> GetBotStaticModel(const std::string& id) const override;
    Ref<IFakeRankingStaticModel> GetRankingStaticModel(const std::string& id) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
};

} // namespace game
