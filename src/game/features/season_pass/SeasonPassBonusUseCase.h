#pragma once

#include "game/Game.h"

namespace game {

class GalvoraSeasonPassEventStaticModel;
class IGalvoraInAppPurchaseAdapter;
class IInAppsUIService;
class IRewardsUIService;
class ISeasonPassEventController;
class ISeasonPassEventSystem;
class PopupsSystem;

/// Sells the current pass's tracks, its booster and their packs. `onEnd` follows a purchase; a failed one shows the
/// error instead. Without a pass nothing is sold or owned.
class IUISeasonPassBonusService : public virtual Object {
public:
    virtual void BuyPremiumBonus(const Action<>& onEnd, bool showRewards) = 0;
    virtual void BuyEliteBonus(const Action<>& onEnd, bool showRewards) = 0;
    virtual void BuyMultiplierBonus(const Action<>& onEnd) = 0;
    virtual void BuyPack(const Action<>& onEnd) = 0;
    // The rest of the pack, for a player who has the track or the booster.
    virtual void BuyUpgradeSeasonPassPurchasedPack(const Action<>& onEnd) = 0;
    virtual void BuyUpgradeBoosterPurchasedPack(const Action<>& onEnd) = 0;

    virtual bool IsPremiumPurchased() const = 0;
    virtual bool IsMultiplierPurchased() const = 0;
    bool AreAllOffersPurchased() const { return IsPremiumPurchased() && IsMultiplierPurchased(); }
    /// Whether the pack also opens the premium quests.
    virtual bool IsSlotsPremiumTestAB() const = 0;
    bool IsUpgradePackAvailable() const {
        return IsSlotsPremiumTestAB() && (IsPremiumPurchased() || IsMultiplierPurchased());
    }

    virtual std::string GetPremiumPriceLabel() const = 0;
    virtual std::string GetMultiplierPriceLabel() const = 0;
    virtual std::string GetPackPriceLabel() const = 0;
    virtual std::string GetSeasonPassPurchasedPackPriceLabel() const = 0;
    virtual std::string GetBoosterPurchasedPackPriceLabel() const = 0;
    // Against the whole pack.
    virtual std::string GetPackUpgradeSeasonPassDiscountLabel() const = 0;
    virtual std::string GetPackUpgradeBoosterDiscountLabel() const = 0;
};

/// The server sets the tracks when it grants a product; the booster is switched on here.
class SeasonPassBonusUseCase : public IUISeasonPassBonusService {
public:
    static void Describe(Type<SeasonPassBonusUseCase>& type);

    void BuyPremiumBonus(const Action<>& onEnd, bool showRewards) override;
    void BuyEliteBonus(const Action<>& onEnd, bool showRewards) override;
    void BuyMultiplierBonus(const Action<>& onEnd) override;
    void BuyPack(const Action<>& onEnd) override;
    void BuyUpgradeSeasonPassPurchasedPack(const Action<>& onEnd) override;
    void BuyUpgradeBoosterPurchasedPack(const Action<>& onEnd) override;
    /// Presents the tracks that a product has opened, if any, and then calls back. When the season has ended meanwhile,
    /// it only says that nothing is lost.
    void ShowInAppRewards(const std::string& inAppId, const Action<>& onComplete = {});

    bool IsPremiumPurchased() const override;
    bool IsMultiplierPurchased() const override;
    bool IsSlotsPremiumTestAB() const override;
    bool IsVideoRewardButtonAvailable() const { return false; }

    std::string GetPremiumPriceLabel() const override;
    std::string GetMultiplierPriceLabel() const override;
    std::string GetPackPriceLabel() const override;
    std::string GetSeasonPassPurchasedPackPriceLabel() const override;
    std::string GetBoosterPurchasedPackPriceLabel() const override;
    std::string GetPackUpgradeSeasonPassDiscountLabel() const override;
    std::string GetPackUpgradeBoosterDiscountLabel() const override;

private:
    using Pass = GalvoraSeasonPassEventStaticModel;
    /// A field of the pass's record that names a product.
    using Product = std::string Pass::*;

    Ref<ISeasonPassEventController> CurrentPass() const;
    std::string IdOf(Product product) const;
    void Buy(Product product, const Action<>& onBought);
    void BuyTrack(Product product, const Action<>& onEnd, bool showRewards);
    void BuyWithMultiplier(Product product, const Action<>& onEnd);
    void ShowErrorSoon();
    std::string PriceLabel(Product product) const;
    std::string DiscountLabel(Product upgrade) const;

    Inject<Container> _container;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<PopupsSystem> _popups;
};

} // namespace game
