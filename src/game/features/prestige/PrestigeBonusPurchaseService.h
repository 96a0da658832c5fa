/*
 * Offers the levels of a bonus research for sale, with the next level always counted from the one
 * that the caller passes in. Prices are in gems, and a level that can't be bought is marked by a
 * special price, so that has to be ruled out before a price is shown or compared. A purchase
 * reports its result through the two actions and not through a return value.
 */
#pragma once

#include "game/Game.h"

namespace game {

class GalvoraInGameAdapter;
class GalvoraInGameStaticModel;
class MarketGameStaticModel;
class PremiumResearchSystem;
class UserController;

/// Sells the levels of a bonus research for gems.
class IPrestigeBonusPurchaseService : public virtual Object {
public:
    // Lies below any real price, so a plain "enough gems" test would accept it.
    static constexpr int NotForSale = -1;

    virtual int GetGemsPriceForCurrentBonus(const std::string& researchId, int currentLevel) const = 0;
    virtual int GetGemsPriceForNextBonus(const std::string& researchId, int currentLevel) const = 0;
    // True only if the next level has an article and the user holds at least its price.
    virtual bool CanPurchaseNextBonus(const std::string& researchId, int currentLevel) const = 0;
    // Checks CanPurchaseNextBonus itself; if that fails, onFail runs before the call returns.
    virtual void PurchaseNextBonus(const std::string& researchId, int currentLevel, const Action<>& onSuccess,
                                   const Action<>& onFail) = 0;
};

/// Sells each level as an article of the shop.
class PrestigeBonusPurchaseService : public IPrestigeBonusPurchaseService {
public:
    static void Describe(Type<PrestigeBonusPurchaseService>& type);

    int GetGemsPriceForCurrentBonus(const std::string& researchId, int currentLevel) const override;
    int GetGemsPriceForNextBonus(const std::string& researchId, int currentLevel) const override;
    bool CanPurchaseNextBonus(const std::string& researchId, int currentLevel) const override;
    void PurchaseNextBonus(const std::string& researchId, int currentLevel, const Action<>& onSuccess,
                           const Action<>& onFail) override;

private:
    // Null if the level has no article.
    Ref<GalvoraInGameStaticModel> FindArticle(const std::string& researchId, int level) const;

    Inject<MarketGameStaticModel> _staticModel;
    Inject<UserController> _userController;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Inject<PremiumResearchSystem> _premiumResearches;
};

} // namespace game
