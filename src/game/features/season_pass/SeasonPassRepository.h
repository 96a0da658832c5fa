#pragma once

#include "game/features/season_pass/SeasonPassEventDynamicModel.h"
#include "game/features/season_pass/SeasonPassEventStaticModel.h"
#include "game/features/season_pass/SeasonPassRewardStaticModel.h"

namespace game {

class MarketGameDynamicModel;
class MarketGameStaticModel;

/// The tables, and the server's records. An id that a table lacks is logged, and gives nothing.
class ISeasonPassEventRepository : public virtual Object {
public:
    virtual Ref<GalvoraSeasonPassEventStaticModel> GetSeasonPass(const std::string& id) const = 0;
    virtual List<Ref<GalvoraSeasonPassEventStaticModel>> GetSeasonPasses() const = 0;
    virtual Ref<SeasonPassRewardStaticModel> GetSeasonPassReward(const std::string& id) const = 0;
    virtual List<Ref<SeasonPassRewardStaticModel>> GetSeasonPassRewards() const = 0;
    /// A blank record, made anew each time, for a pass that the player has never had.
    virtual Ref<SeasonPassEventDynamicModel> GetSeasonPassDynamicModel(const std::string& staticId) const = 0;
};

class SeasonPassRepository : public ISeasonPassEventRepository {
public:
    static void Describe(Type<SeasonPassRepository>& type);

    Ref<GalvoraSeasonPassEventStaticModel> GetSeasonPass(const std::string& id) const override;
    List<Ref<GalvoraSeasonPassEventStaticModel>> GetSeasonPasses() const override;
    Ref<SeasonPassRewardStaticModel> GetSeasonPassReward(const std::string& id) const override;
    List<Ref<SeasonPassRewardStaticModel>> GetSeasonPassRewards() const override;
    Ref<SeasonPassEventDynamicModel> GetSeasonPassDynamicModel(const std::string& staticId) const override;

private:
    Inject<MarketGameStaticModel> _staticModel;
    Inject<MarketGameDynamicModel> _dynamicModel;
};

} // namespace game
