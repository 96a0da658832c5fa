/*
 * Provides preview models for the evolution track, the new island menu with its ride widgets, the
 * finished island reward and the park welcome menu. Getters mostly hand back public fields, which
 * are filled from the field lists in the matching source file or set directly. Two values are
 * computed instead: the present level of the track and the colour of a line. The island model
 * holds its rides as interface references.
 */
#pragma once

#include "game/features/evolution/ui/EvolutionTrackUIModel.h"
#include "game/features/evolution/ui/FinishIslandRewardMenu.h"
#include "game/features/evolution/ui/NewIslandMenuUIModel.h"
#include "game/features/evolution/ui/ParkWelcomeMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Previews the track without a park.
class TestEvolutionTrackUIModel : public IEvolutionTrackUIModel {
public:
    // Declares the description of the fields below; it refers to them by name, so renaming a field
    // means changing the list as well.
    static void Describe(Type<TestEvolutionTrackUIModel>& type);

    eEvolutionTrackState State() const override { return state; }
    std::string RequirementTitle() const override { return requirementTitle; }
    int RequirementGoal() const override { return requirementGoal; }
    // Derived from the progress fraction, so that level and bar cannot disagree: a goal of 10 with
    // progress 0.7 gives level 7. Rounding, rather than cutting off, keeps a float product just
    // under 7 from becoming 6. Progress is not clamped, so 1.5 would give 15.
    int PresentLevel() const override { return RoundToInt(requirementProgress * static_cast<float>(requirementGoal)); }
    float RequirementProgress() const override { return requirementProgress; }
    List<Ref<IResourceUIModel>> NextEvolutionCost() const override;
    Ref<Sprite> NextEvolutionIcon() const override;
    bool IsLastEvolutionFromCurrentPark() const override { return isLastEvolutionFromCurrentPark; }

    // A track with nothing else set shows a requirement, with goal 0 and therefore level 0.
    eEvolutionTrackState state = eEvolutionTrackState::REQUIREMENT;
    std::string requirementTitle;
    int requirementGoal = 0;
    float requirementProgress = 0;
    List<Ref<IResourceUIModel>> nextEvolutionCost;
    Ref<Sprite> nextEvolutionIcon;
    bool isLastEvolutionFromCurrentPark = false;
};

/// The same for previews.
class TestFinishIslandRewardMenuUIModel : public IFinishIslandRewardMenuUIModel {};

/// A ride for previews.
class TestNewRideWidgetUIModel : public INewRideWidgetUIModel {
public:
    static void Describe(Type<TestNewRideWidgetUIModel>& type);

    Ref<Sprite> RideDiorama() const override;

    Ref<Sprite> rideDiorama;
};

/// An island for previews.
class TestNewIslandMenuUIModel : public INewIslandMenuUIModel {
public:
    static void Describe(Type<TestNewIslandMenuUIModel>& type);

    // The spelling has to match the interface, or override would not compile.
    List<Ref<INewRideWidgetUIModel>> NewRideWigetModels() const override { return newRideWidgetModels; }
    Ref<Sprite> IslandIcon() const override;
    Color IslandIconBackgroundColor() const override { return islandIconBackgroundColor; }
    Ref<Sprite> IslandDiorama() const override;
    std::string IslandName() const override { return islandName; }
    std::string EvolutionName() const override { return evolutionName; }
    Ref<Node> RayFx() const override { return rayFx; }
    // Accepts any index, even when no colours are set.
    Color GetLineColor(int lineIndex) const override;

    List<Ref<INewRideWidgetUIModel>> newRideWidgetModels;
    Ref<Sprite> islandIcon;
    Color islandIconBackgroundColor;
    Ref<Sprite> islandDiorama;
    std::string islandName;
    std::string evolutionName;
    Ref<Node> rayFx;
    // May hold fewer colours than there are lines; the last one then serves for the remaining
    // lines.
    List<Color> lineColors;
};

/// Previews the menu without a park.
class TestParkWelcomeMenuUIModel : public IParkWelcomeMenuUIModel {
public:
    static void Describe(Type<TestParkWelcomeMenuUIModel>& type);

    std::string ParkName() const override { return parkName; }
    Ref<Sprite> ParkIllustration() const override;

    std::string parkName;
    Ref<Sprite> parkIllustration;
};

} // namespace game
