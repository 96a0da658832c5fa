#pragma once

#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class IResourcesCacheService;
class ITokenEntityStaticModel;
class ITokenEntitySystem;
class MarketGameStaticModel;

/// So many of the tokens that a level takes.
class TokenRewardProgressBarUIModel : public ITokenRewardProgressBarUIModel {
public:
    TokenRewardProgressBarUIModel(double currentAmount, double maxAmount, int level)
        : currentAmount(currentAmount), maxAmount(maxAmount), level(level) {}

    double CurrentAmount() const override { return currentAmount; }
    double MaxAmount() const override { return maxAmount; }
    int Level() const override { return level; }
    NumberToText NumberToTextMethod() const override;

    double currentAmount;
    double maxAmount;
    int level;
};

/// Tokens of a legendary ride. Where its bar starts is kept in the display cache, which was set before the grant.
class LegendaryTokenRewardUIModel : public RewardUIModel, public ILegendaryTokenRewardUIModel {
public:
    static void Describe(engine::Type<LegendaryTokenRewardUIModel>& type);

    explicit LegendaryTokenRewardUIModel(const Ref<GachaPrizesModel>& prize)
        : RewardUIModel(prize, eRewardType::TOKEN_ENTITY) {}

    int MaxLevel() const override;
    Ref<Sprite> TokenIcon() const override;
    List<Ref<ITokenRewardProgressBarUIModel>> ProgressBarLevelingModels() override;
    Ref<ITokenRewardProgressBarUIModel> GetResetedProgressBar(int level) const override { return BarAt({level, 0}); }
    List<Ref<ISpecialRideBonusUIModel>> GetBonusModels(int level, int tokenEntityLevel) const override;
    void UpdateTokensCache() override;

private:
    struct TokenCache {
        int Level = 0;
        int Tokens = 0;
    };

    void OnInject() override;
    TokenCache ReadDisplayCache() const;
    int TokensNeededAt(int level) const;
    Ref<ITokenRewardProgressBarUIModel> BarAt(TokenCache state) const;

    Inject<ITokenEntitySystem> _tokenEntitySystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<Container> _container;
    Inject<IResourcesCacheService> _resourcesCache;
    Ref<ITokenEntityStaticModel> _tokenEntity; ///< Empty for a token that the tables lack.
    std::string _rideId;
    TokenCache _tokenCache; ///< The state at the end of this reward.
};

} // namespace game
