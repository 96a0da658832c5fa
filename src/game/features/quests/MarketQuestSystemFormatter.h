#pragma once

#include "game/Game.h"

namespace game {

class MarketQuestStaticModel;
class MarketSystem;

/// Fits a quest to the player's latest island, by turning each "<ride:2>" into the id of its ride of that index,
/// and "<evolution>" into the id of the present evolution.
class MarketQuestSystemFormatter : public virtual Object {
public:
    static void Describe(Type<MarketQuestSystemFormatter>& type);

    /// Only a placeholder in the first goal counts.
    bool NeedsToFormatQuest(const MarketQuestStaticModel& quest) const;
    Ref<MarketQuestStaticModel> FormatQuest(const MarketQuestStaticModel& quest) const;
    std::string FormatQuestField(const std::string& text) const;

    /// Premium rides do not count.
    std::string GetRideId(int index) const;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
