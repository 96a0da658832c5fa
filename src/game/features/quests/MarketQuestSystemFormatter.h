#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketQuestStaticModel;
class MarketSystem;

/// Fits a quest to the player's latest island, by turning each "<ride:2>" into the id of its ride of that index,
/// and "<evolution>" into the id of the present evolution. A quest that has been dealt keeps its ride.
class MarketQuestSystemFormatter : public virtual Object {
public:
    static void Describe(Type<MarketQuestSystemFormatter>& type);

    /// Only a placeholder in the first goal counts.
    bool NeedsToFormatQuest(const MarketQuestStaticModel& quest) const;
    Ref<MarketQuestStaticModel> FormatQuest(const MarketQuestStaticModel& quest) const;

    /// For the ride that is counted by `statistic`. Nothing when the quest's goal is not about a ride.
    Ref<MarketQuestStaticModel> FormatDealtQuest(const MarketQuestStaticModel& quest,
                                                 const std::string& statistic) const;
    std::string FormatQuestField(const std::string& text) const;

    /// Premium rides do not count.
    std::string GetRideId(int index) const;

private:
    Ref<MarketQuestStaticModel> Format(const MarketQuestStaticModel& quest,
                                       const std::function<std::string(const std::string&)>& format) const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _tables;
};

} // namespace game
