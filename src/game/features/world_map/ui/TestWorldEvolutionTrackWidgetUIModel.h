/*
 * Answers the track's questions from public fields instead of a market, so a face can be tried out
 * by setting state and a few values. Several answers share one field, so changing title or
 * progress shows in more than one place.
 */
#pragma once

#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"

namespace engine {
class Sprite;
}

namespace game {

class IBrandBonusWidgetUIModel;
class IProgressBarLabelModel;

/// Previews the world map's track without a park.
class TestWorldEvolutionTrackWidgetUIModel : public IWorldEvolutionTrackWidgetUIModel {
public:
    static void Describe(Type<TestWorldEvolutionTrackWidgetUIModel>& type);

    eState State() const override { return state; }
    Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const override;
    std::string InaugurationTitle() const override { return title; }
    double NextPrestigeMultiplier() const override { return multiplier; }
    Ref<Sprite> NextPrestigeIcon() const override;
    Color NextPrestigeBackgroundColor() const override { return backgroundColor; }
    double NextPrestigeCost() const override { return cost; }
    float PrestigeProgress() const override { return progress; }
    Ref<IProgressBarLabelModel> MoneyProgressBarModel() const override;
    std::string PrevTitle() const override { return title; }
    float PrevProgress() const override { return progress; }
    std::string PriceRequirementTitle() const override { return title; }
    std::string ConditionRequirementTitle() const override { return title; }
    std::string ConditionRequirementGoal() const override { return goal; }
    int PresentLevel() const override { return 1; }

    // Set by hand and not derived from progress or cost, so the values may describe a situation
    // the real model would not give.
    eState state = eState::REQUIREMENT;
    Ref<IBrandBonusWidgetUIModel> brandBonusModel;
    std::string title;
    std::string goal;
    // The inaugurable face hides its multiplier unless this is above 1.
    double multiplier = 1;
    double cost = 0;
    // A fraction: 0.5 fills half a bar, and the uncompleted face writes it as 50.
    float progress = 0;
    Ref<Sprite> icon;
    Color backgroundColor;
};

} // namespace game
