/*
 * Defines what a confirmation menu can show about a token purchase, and the service that performs
 * it. A menu gets its model from GetMenuUIModel, reads the texts and icons from it, and on
 * confirmation calls LevelUpPremiumResearch. The service does not remember the models it made, so
 * the id and amount have to be passed again, and they should be the model's own for the shown cost
 * to apply.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ConversorsUseCases;
class GalvoraUISystem;
class IAssetProvider;
class IEpicResearchesUIService;
class IFigureUIModel;
class IResourceUIModel;
class IResourcesUIService;
class MarketGameDynamicModel;
class PremiumResearchStaticModel;
class PremiumResearchSystem;

/// Tokens of a figure that are about to be bought, and what they will do.
class IPremiumResearchConfirmationMenuUIModel : public virtual Object {
public:
    virtual std::string PremiumResearchId() const = 0;
    virtual int TokensAmount() const = 0;
    virtual Ref<IFigureUIModel> FigureModel() const = 0;
    // In gems, for all of TokensAmount.
    virtual Ref<IResourceUIModel> Cost() const = 0;
    virtual Ref<Sprite> BonusIcon() const = 0;
    virtual std::string BonusName() const = 0;
    // The bonus at the player's present level, or at level 1 while the research is not owned.
    virtual std::string BonusFormatted() const = 0;
    // The bonus one level higher, whether or not these tokens reach it: LevelUp tells that. At the
    // maximum level it equals BonusFormatted.
    virtual std::string NextBonusFormatted() const = 0;

    /// They complete a level.
    virtual bool LevelUp() const = 0;

    /// Of the ride that they improve. Empty when that is the whole park.
    virtual Ref<Sprite> GeneratorIcon() const = 0;
};

/// Sells a figure's tokens for gems.
class IPremiumResearchConfirmationMenuUIService : public virtual Object {
public:
    virtual Ref<IPremiumResearchConfirmationMenuUIModel> GetMenuUIModel(const std::string& premiumResearchId,
                                                                        int tokensAmount) const = 0;

    /// Answers whether they were bought, and then shows the tokens or the error.
    virtual void LevelUpPremiumResearch(const std::string& premiumResearchId, int tokenAmount,
                                        const Action<bool>& onLevelUp) = 0;
};

// The id and amount stay as constructed, while cost, bonus and level are worked out on each call.
// A model that is kept therefore follows changes in the player's progress.
class PremiumResearchConfirmationMenuUIModel : public IPremiumResearchConfirmationMenuUIModel {
public:
    static void Describe(Type<PremiumResearchConfirmationMenuUIModel>& type);

    // The service's Create call passes these two arguments in this order. Injected members are not
    // used here, since they are filled in later.
    PremiumResearchConfirmationMenuUIModel(std::string researchId, int tokensAmount)
        : _researchId(std::move(researchId)), _tokensAmount(tokensAmount) {}

    std::string PremiumResearchId() const override { return _researchId; }
    int TokensAmount() const override { return _tokensAmount; }
    Ref<IFigureUIModel> FigureModel() const override;
    Ref<IResourceUIModel> Cost() const override;
    Ref<Sprite> BonusIcon() const override;
    std::string BonusName() const override;
    std::string BonusFormatted() const override { return BonusAfter(0); }
    std::string NextBonusFormatted() const override { return BonusAfter(1); }
    bool LevelUp() const override;
    Ref<Sprite> GeneratorIcon() const override;

private:
    // Fills _research, which the bonus icon and both bonus texts depend on.
    void OnInject() override;
    // Formats the bonus for the owned level plus moreLevels, held to the research's maximum. Both
    // public bonus texts go through it, so they share the cap and the fallback for a research not
    // owned.
    std::string BonusAfter(int moreLevels) const;

    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    std::string _researchId;
    int _tokensAmount;
    // Set in OnInject from _researchId. It holds the static data, such as the maximum level; the
    // player's own level is read from _dynamicModel.
    Ref<PremiumResearchStaticModel> _research;
};

// Keeps nothing about a purchase between calls. What an answer needs travels in the callback.
class PremiumResearchConfirmationMenuUIService : public IPremiumResearchConfirmationMenuUIService {
public:
    static void Describe(Type<PremiumResearchConfirmationMenuUIService>& type);

    Ref<IPremiumResearchConfirmationMenuUIModel> GetMenuUIModel(const std::string& premiumResearchId,
                                                                int tokensAmount) const override;
    void LevelUpPremiumResearch(const std::string& premiumResearchId, int tokenAmount,
                                const Action<bool>& onLevelUp) override;

private:
    // Creates the models, so that their own Inject members are filled as well.
    Inject<Container> _container;
    Inject<ConversorsUseCases> _conversorsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
