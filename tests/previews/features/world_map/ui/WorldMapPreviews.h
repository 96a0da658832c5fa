/*
 * Gives the world map, its track, its islands and evolution pages and the prestige menu values
 * that a preview assigns. Getters hand back public fields, except that the track reuses some
 * fields for several answers, works out its money bar and has a fixed level. Models nest through
 * Refs: the map holds the brand bonus, the islands widget and a reward popup, the islands widget
 * holds the islands, and an evolution page holds its info model. Attach the inner models before a
 * widget reads them, as no getter creates a missing one.
 */
#pragma once

#include "game/features/world_map/ui/BrandBonusWidget.h"
#include "game/features/world_map/ui/WorldEvolutionTrackWidgetUIModel.h"
#include "game/features/world_map/ui/WorldMapMenuUIModel.h"
#include "game/features/world_map/ui/islands/WorldMapIslandWidgetUIModel.h"
#include "game/features/world_map/ui/page/IslandCompletedRewardInfoPopup.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidgetUIModel.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidgetUIModel.h"
#include "game/features/world_map/ui/prestige/WorldPrestigeMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

// Fits both the track and the map, which take it through IBrandBonusWidgetUIModel.
class TestBrandBonusWidgetUIModel : public IBrandBonusWidgetUIModel {
public:
    double MultiplierAmount() const override { return multiplierAmount; }

    double multiplierAmount = 0;
};

/// Previews the world map's track without a park.
class TestWorldEvolutionTrackWidgetUIModel : public IWorldEvolutionTrackWidgetUIModel {
public:
    // The source file's lists name the described fields, so renaming one of those means changing
    // it there too.
    static void Describe(Type<TestWorldEvolutionTrackWidgetUIModel>& type);

    eState State() const override { return state; }
    Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const override;
    // One title field answers five getters: this one, PrevTitle, both requirement titles and
    // ConditionRequirementPrize. Setting it changes all those texts together, so they cannot
    // differ in one preview.
    std::string InaugurationTitle() const override { return title; }
    double NextPrestigeMultiplier() const override { return multiplier; }
    Ref<Sprite> NextPrestigeIcon() const override;
    Color NextPrestigeBackgroundColor() const override { return backgroundColor; }
    double NextPrestigeCost() const override { return cost; }
    float PrestigeProgress() const override { return progress; }
    // Derived from progress and cost, so the bar's amount cannot be set directly; with the default
    // cost of 0 it gets 0 out of 0.
    Ref<IProgressBarLabelModel> MoneyProgressBarModel() const override;
    std::string PrevTitle() const override { return title; }
    // Same field as PrestigeProgress, so a preview at 0.5 reports 0.5 for both.
    float PrevProgress() const override { return progress; }
    bool HasClaimIslandCompletedReward() const override { return hasClaimIslandCompletedReward; }
    std::string PriceRequirementTitle() const override { return title; }
    std::string ConditionRequirementPrize() const override { return title; }
    std::string ConditionRequirementTitle() const override { return title; }
    std::string ConditionRequirementGoal() const override { return goal; }
    // Fixed at 1 with no field behind it, so a preview cannot show another level.
    int PresentLevel() const override { return 1; }

    eState state = eState::REQUIREMENT;
    Ref<IBrandBonusWidgetUIModel> brandBonusModel;
    std::string title;
    std::string goal;
    // Starts at 1, which leaves an amount unchanged when multiplied by it.
    double multiplier = 1;
    double cost = 0;
    // A fraction of the cost, with 1 meaning the full cost. Nothing clamps it: 1.5 with a cost of
    // 200 makes a bar of 300 out of 200.
    float progress = 0;
    bool hasClaimIslandCompletedReward = false;
    Ref<Sprite> icon;
    Color backgroundColor;
};

// Holds one set of new island values for the whole map, so the getters that take an island id
// ignore it and answer alike for any island.
class TestWorldMapMenuUIModel : public IWorldMapMenuUIModel {
public:
    Ref<IBrandBonusWidgetUIModel> BrandBonusModel() const override { return brandBonusModel; }
    Ref<IWorldMapIslandsWidgetUIModel> IslandsModel() const override { return islandsModel; }
    Color GetNewIslandBackgroundColor(const std::string& islandId) const override { return newIslandBackgroundColor; }
    Color GetNewIslandGradientColor(const std::string& islandId) const override { return newIslandGradientColor; }
    Color GetNewIslandIconBackgroundColor(const std::string& islandId) const override {
        return newIslandIconBackgroundColor;
    }
    Ref<Sprite> GetNewIslandIcon(const std::string& islandId) const override { return newIslandIcon; }
    Ref<Sprite> GetNewIslandIllustration(const std::string& islandId) const override { return newIslandIllustration; }
    std::string GetNewIslandName(const std::string& islandId) const override { return newIslandName; }
    Ref<IIslandCompletedRewardInfoPopupModel> GetRewardInfoModel(const std::string& islandId) const override {
        return rewardInfoModel;
    }

    Ref<IBrandBonusWidgetUIModel> brandBonusModel;
    Ref<IWorldMapIslandsWidgetUIModel> islandsModel;
    Color newIslandBackgroundColor;
    Color newIslandGradientColor;
    Color newIslandIconBackgroundColor;
    Ref<Sprite> newIslandIcon;
    Ref<Sprite> newIslandIllustration;
    std::string newIslandName;
    Ref<IIslandCompletedRewardInfoPopupModel> rewardInfoModel;
};

// One island of the map. Its flags and its progress are set separately, so different looks can be
// tried, including pairs that do not agree.
class TestWorldMapIslandWidgetUIModel : public IWorldMapIslandWidgetUIModel {
public:
    std::string IslandId() const override { return islandId; }
    eState State() const override { return state; }
    Ref<Sprite> IslandIcon() const override { return islandIcon; }
    std::string Name() const override { return name; }
    Color NameTabColor() const override { return nameTabColor; }
    bool IsCurrentIsland() const override { return isCurrentIsland; }
    bool ShouldShowProgress() const override { return shouldShowProgress; }
    float Progress() const override { return progress; }
    // Not derived from progress: 1 there still gives false here until isProgressCompleted is set.
    bool IsProgressCompleted() const override { return isProgressCompleted; }
    bool HasClaimIslandCompletedReward() const override { return hasClaimIslandCompletedReward; }

    std::string islandId;
    eState state{};
    Ref<Sprite> islandIcon;
    std::string name;
    Color nameTabColor;
    bool isCurrentIsland = false;
    bool shouldShowProgress = false;
    float progress = 0;
    bool isProgressCompleted = false;
    bool hasClaimIslandCompletedReward = false;
};

class TestWorldMapIslandsWidgetUIModel : public IWorldMapIslandsWidgetUIModel {
public:
    // Returns the islands as stored, without sorting or picking out the current one; that mark is
    // the island's own isCurrentIsland, and nothing stops two islands from both having it.
    List<Ref<IWorldMapIslandWidgetUIModel>> IslandModels() const override { return islandModels; }

    List<Ref<IWorldMapIslandWidgetUIModel>> islandModels;
};

class TestIslandCompletedRewardInfoPopupModel : public IIslandCompletedRewardInfoPopupModel {
public:
    List<Ref<IRewardInfoWidgetModel>> Rewards() const override { return rewards; }

    List<Ref<IRewardInfoWidgetModel>> rewards;
};

// Carries two parallel sets of values, one for inaugurating an evolution and one for inaugurating
// an island, each with its own bar and cost. State does not select between them here: the getters
// return both whatever it is.
class TestWorldMapEvolutionInfoWidgetUIModel : public IWorldMapEvolutionInfoWidgetUIModel {
public:
    eState State() const override { return state; }
    std::string EvolutionId() const override { return evolutionId; }
    std::string IslandId() const override { return islandId; }
    bool IsEvolutionFromActiveIsland() const override { return isEvolutionFromActiveIsland; }
    // The bar is supplied ready-made, unlike the track's, so it does not follow
    // costInaugurateEvolution.
    Ref<IProgressBarLabelModel> InaugurateEvolutionProgressBarModel() const override {
        return inaugurateEvolutionProgressBarModel;
    }
    Ref<IResourceUIModel> CostInaugurateEvolution() const override { return costInaugurateEvolution; }
    double NextInaugurableEvolutionMultiplier() const override { return nextInaugurableEvolutionMultiplier; }
    Ref<IProgressBarLabelModel> InaugurateIslandProgressBarModel() const override {
        return inaugurateIslandProgressBarModel;
    }
    Ref<IResourceUIModel> CostInaugurateIsland() const override { return costInaugurateIsland; }
    Color NextIslandBackgroundColor() const override { return nextIslandBackgroundColor; }
    Ref<Sprite> NextIslandIcon() const override { return nextIslandIcon; }
    bool HasClaimIslandCompletedReward() const override { return hasClaimIslandCompletedReward; }
    Ref<Sprite> NextEvolutionIcon() const override { return nextEvolutionIcon; }
    // Returned without a lookup, so assign the words to show, not a key.
    std::string NextEvolutionRequirementLocalized() const override { return nextEvolutionRequirementLocalized; }

    eState state{};
    std::string evolutionId;
    std::string islandId;
    bool isEvolutionFromActiveIsland = false;
    Ref<IProgressBarLabelModel> inaugurateEvolutionProgressBarModel;
    Ref<IResourceUIModel> costInaugurateEvolution;
    double nextInaugurableEvolutionMultiplier = 0;
    Ref<IProgressBarLabelModel> inaugurateIslandProgressBarModel;
    Ref<IResourceUIModel> costInaugurateIsland;
    Color nextIslandBackgroundColor;
    Ref<Sprite> nextIslandIcon;
    bool hasClaimIslandCompletedReward = false;
    Ref<Sprite> nextEvolutionIcon;
    std::string nextEvolutionRequirementLocalized;
};

// Names its neighbours by id instead of holding Refs to them, so pages can be filled in any order,
// but the ids have to be kept matching by hand.
class TestWorldMapEvolutionWidgetUIModel : public IWorldMapEvolutionWidgetUIModel {
public:
    std::string IslandId() const override { return islandId; }
    int IslandLevels() const override { return islandLevels; }
    int PageIndex() const override { return pageIndex; }
    std::string IslandName() const override { return islandName; }
    std::string EvolutionName() const override { return evolutionName; }
    Ref<Sprite> ParkIcon() const override { return parkIcon; }
    // The info model has its own islandId, which is not copied from this page; set both.
    Ref<IWorldMapEvolutionInfoWidgetUIModel> EvolutionInfoModel() const override { return evolutionInfoModel; }
    std::string NextEvolutionId() const override { return nextEvolutionId; }
    std::string PrevEvolutionId() const override { return prevEvolutionId; }

    std::string islandId;
    int islandLevels = 0;
    int pageIndex = 0;
    std::string islandName;
    std::string evolutionName;
    Ref<Sprite> parkIcon;
    Ref<IWorldMapEvolutionInfoWidgetUIModel> evolutionInfoModel;
    std::string nextEvolutionId;
    std::string prevEvolutionId;
};

// The three multipliers are independent: none is computed from the others, so a preview has to
// choose numbers that agree.
class TestWorldPrestigeMenuUIModel : public IWorldPrestigeMenuUIModel {
public:
    double PrevMultiplierAmount() const override { return prevMultiplierAmount; }
    double MultiplierAmount() const override { return multiplierAmount; }
    double PrestigeMultiplier() const override { return prestigeMultiplier; }
    bool IsIslandNew() const override { return isIslandNew; }

    double prevMultiplierAmount = 0;
    double multiplierAmount = 0;
    double prestigeMultiplier = 0;
    bool isIslandNew = false;
};

} // namespace game
