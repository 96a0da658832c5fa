/*
 * Feeds the prestige welcome menu from public fields that the preview writes and the getters
 * return. The one derived answer is whether there is a new ride, which follows from its name.
 */
#pragma once

#include "game/features/prestige/ui/PrestigeWelcomeMenuUIModel.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the menu without a park.
class TestPrestigeWelcomeMenuUIModel : public IPrestigeWelcomeMenuUIModel {
public:
    static void Describe(Type<TestPrestigeWelcomeMenuUIModel>& type);

    std::string EvolutionName() const override { return evolutionName; }
    double MultiplierAmount() const override { return multiplierAmount; }
    Ref<Sprite> EvolutionIcon() const override;
    Ref<Sprite> IslandIcon() const override;
    Ref<Sprite> DioramaIcon() const override;
    std::string ParkName() const override { return parkName; }
    // Computed from the name so the two can't disagree: an empty newRideName gives false, and
    // "Coaster" gives true. There is no separate flag to set.
    bool HasNewRide() const override { return !newRideName.empty(); }
    std::string NewRideName() const override { return newRideName; }
    ePrestigeWelcomeMenuState State() const override { return state; }

    std::string evolutionName;
    double multiplierAmount = 1;
    Ref<Sprite> evolutionIcon;
    Ref<Sprite> islandIcon;
    Ref<Sprite> dioramaIcon;
    std::string parkName;
    std::string newRideName;
    ePrestigeWelcomeMenuState state = ePrestigeWelcomeMenuState::DEFAULT;
};

} // namespace game
