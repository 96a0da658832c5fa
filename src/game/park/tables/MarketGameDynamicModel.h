#pragma once

#include "game/base/data/model/GameDynamicModel.h"

namespace game {

class PremiumResearchDynamicModel;
class RotatingEventDynamicModel;
class SeasonPassEventDynamicModel;
class ServerTimerDynamicModel;
class TokenEntityDynamicModel;
class WeekdayEventGameDynamicModel;

/// What the server keeps of the player's park, as its replies fill it. A lookup of an unknown id answers nothing.
class MarketGameDynamicModel : public GameDynamicModel {
public:
    static void Describe(Type<MarketGameDynamicModel>& type);

    MarketGameDynamicModel();
    ~MarketGameDynamicModel() override;

    Ref<PremiumResearchDynamicModel> GetPremiumResearch(const std::string& id) const;
    Ref<SeasonPassEventDynamicModel> GetSeasonPassEvent(const std::string& id) const;
    Ref<ServerTimerDynamicModel> GetTimer(const std::string& id) const;

    /// The first item of that template of which the player has any.
    Ref<ItemDynamicModel> GetItemByTemplateId(const std::string& templateId) const;

    RecordTable<PremiumResearchDynamicModel> premiumResearches{TableFill::MergeRecords};
    RecordTable<ServerTimerDynamicModel> timers{TableFill::MergeRecords};
    RecordTable<SeasonPassEventDynamicModel> seasonPasses{TableFill::MergeRecords};
    RecordTable<WeekdayEventGameDynamicModel> weekdayEvents{TableFill::MergeRecords};
    RecordTable<TokenEntityDynamicModel> TokenEntities;
    Ref<RotatingEventDynamicModel> rotatingEvent;
    Ref<RotatingEventDynamicModel> fakeRotatingEvent; ///< A local event that stands in for the server's.

private:
    void ReadRotatingEvent(const Json& json);
};

} // namespace game
