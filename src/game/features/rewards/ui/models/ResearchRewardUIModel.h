/*
 * Presents the tokens won for a premium research as two states, one before the prize and one after
 * it, so that a widget can animate from the first to the second. The fixed data in _research
 * answers for tier, level limit and tokens needed, and the two dynamic states answer for level and
 * tokens. A missing state counts as level 0 with 0 tokens, but _research has no such fallback and
 * must be set before its getters are called.
 */
#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class IColorLibrary;
class MarketGameDynamicModel;
class PremiumResearchesBackup;
class PremiumResearchSystem;

/// Tokens of a premium research, with its state before and after them.
class ResearchRewardUIModel : public RewardUIModel, public IResearchRewardUIModel {
public:
    static void Describe(engine::Type<ResearchRewardUIModel>& type);

    explicit ResearchRewardUIModel(const Ref<GachaPrizesModel>& prize) : RewardUIModel(prize, eRewardType::RESEARCH) {}

    eResearchType ResearchType() const override { return _research->Type(); }
    int Tier() const override { return _research->tier; }
    // Tier 0 already counts as a figure; a negative tier marks a research without one.
    bool IsFigure() const override { return Tier() >= 0; }
    Ref<Sprite> BonusIcon() const override;
    std::string RarityLabel() const override;
    Color RarityColor() const override;
    int Level() const override { return _now ? _now->level : 0; }
    int LastLevel() const override { return _before ? _before->level : 0; }
    int Tokens() const override { return _now ? _now->tokens : 0; }
    int LastTokens() const override { return _before ? _before->tokens : 0; }
    List<double> TokensNeeded() const override { return _research->TokensNeeded(); }
    bool IsNew() const override { return !_before; }
    // Takes the level as an argument so that a caller can also ask about the levels passed between
    // LastLevel and Level. With a max_level of 5, level 4 gives false, and 5 or more gives true.
    bool IsAtMaxLevel(int level) const override { return level >= _research->max_level; }
    std::string BonusDescription(int level) const override;

private:
    void OnInject() override;

    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<PremiumResearchesBackup> _premiumResearchesBackup;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketSystem> _marketSystem;
    Inject<IColorLibrary> _colorLibrary;
    Ref<PremiumResearchStaticModel> _research;
    Ref<PremiumResearchDynamicModel> _now;
    Ref<PremiumResearchDynamicModel> _before;
};

/// The same for a research that is shown as a figure.
class FigureResearchRewardUIModel : public ResearchRewardUIModel {
public:
    using ResearchRewardUIModel::ResearchRewardUIModel;

    // The inherited constructor hands RESEARCH to the base, so the getter is overridden and _type
    // keeps that value.
    eRewardType Type() const override { return eRewardType::FIGURE_RESEARCH; }
};

} // namespace game
