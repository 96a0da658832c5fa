/*
 * Feeds the event perk selection menu and its perk cards with values set by hand. A preview fills
 * card models, puts them in the menu's perkModels and sets the event fields; the getters then
 * return those fields as they stand. The menu does not check the cards or relate them to the
 * event.
 */
#pragma once

#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIModel.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestEventPerkSelectionMenuUIModel : public IEventPerkSelectionMenuUIModel {
public:
    std::string EventId() const override { return eventId; }
    std::string EventRewardId() const override { return eventRewardId; }
    int EventGoal() const override { return eventGoal; }
    bool CanReRoll() const override { return canReRoll; }
    List<Ref<IPerkCardWidgetModel>> PerkModels() const override { return perkModels; }

    std::string eventId;
    std::string eventRewardId;
    int eventGoal = 0;
    // Off by default, so a preview of the re-roll option must set it.
    bool canReRoll = false;
    List<Ref<IPerkCardWidgetModel>> perkModels;
};

class TestPerkCardWidgetModel : public IPerkCardWidgetModel {
public:
    std::string PerkId() const override { return perkId; }
    Ref<Sprite> PerkIcon() const override { return perkIcon; }
    std::string Description() const override { return description; }
    int Amount() const override { return amount; }
    int Tier() const override { return tier; }

    std::string perkId;
    Ref<Sprite> perkIcon;
    std::string description;
    int amount = 0;
    // Starts at 1, unlike amount, so a card with no values set reports tier 1 and not 0.
    int tier = 1;
};

} // namespace game
