#pragma once

#include "game/features/store/OfferTakingResult.h"
#include "game/ui/menus/MenuPages.h"

namespace engine {
class Sprite;
}

namespace game {

class GachaPrizesModel;
class IMultiSaleShopOfferWidgetUIModel;
class IResourceUIModel;
class ISeasonalSaleShopOfferWidgetUIModel;
class IWeekendSaleShopOfferWidgetUIModel;
class SaleStaticModel;

/// A product of the store.
class IInAppUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual std::string Sku() const = 0;
    virtual std::string Price() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Featured() const = 0;
};

/// An article that is sold for gems.
class IInGameUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Amount() const = 0;
    virtual std::string Price() const = 0;
    virtual std::string Item() const = 0;
    virtual int PriceAmount() const = 0;
};

/// A spin of a machine or a pack.
class ISpinUIModel : public virtual Object {
public:
    virtual std::string Id() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<IResourceUIModel> Cost() const = 0;
};

/// What the shop has, and all that can be done there. Other menus that sell such things use it too.
class IShopUIService : public virtual Object {
public:
    using Prizes = List<Ref<GachaPrizesModel>>;

    /// False until the park has loaded.
    virtual bool CanRefresh() const = 0;
    virtual bool IsSectionAvailable(eShopSection section) const = 0;

    /// Empty for an unknown id.
    virtual Ref<IInAppUIModel> GetInAppUIModel(const std::string& inAppId) const = 0;
    virtual Ref<IInGameUIModel> GetInGameUIModel(const std::string& inGameId) const = 0;
    virtual List<Ref<IInGameUIModel>> GetInGameUIModels(const std::string& sectionId) const = 0;
    virtual List<Ref<ISpinUIModel>> GetGeneratorManagersPacksUIModels(bool isEvent) const = 0;
    virtual List<Ref<SaleStaticModel>> GetShopActiveClientSales() const = 0;
    virtual List<Ref<ISeasonalSaleShopOfferWidgetUIModel>> GetSeasonalSaleOfferModels() const = 0;
    virtual List<Ref<IMultiSaleShopOfferWidgetUIModel>> GetMultiSaleOfferModels() const = 0;
    virtual List<Ref<IWeekendSaleShopOfferWidgetUIModel>> GetWeekendSaleOfferModels() const = 0;

    /// Offers gems when there are too few, and shows a failure. A time warp is used at once, and other prizes are
    /// shown.
    virtual void PurchaseInGame(const std::string& inGameId, const Action<>& onSuccess = {}) = 0;
    /// Calls nothing back when the player cancels.
    virtual void PurchaseInApp(const std::string& inAppId, const OfferAction& onSuccess = {},
                               const Action<>& onError = {}) = 0;

    // For a video. A spin that fails after its video is owed, and the next claim needs none.

    virtual bool IsSpinFreeDailyVideoAvailable(const std::string& id) const = 0;
    virtual void ClaimFreeDailySpin(const std::string& id, const Action<const Prizes&>& onSuccess) = 0;
    virtual bool IsGachaponTicketsInGameFreeVideoAvailable(const std::string& inGameId) const = 0;
    virtual void ClaimFreeGachaponTicketsInGame(const std::string& inGameId) = 0;
    virtual bool IsFreeSpinOwed(const std::string& id) const = 0;
    /// Calls back when the prizes have been shown. A tutorial gets its own pack, without a video.
    virtual void ClaimFreeCounterSpin(const std::string& id, const Action<>& onSuccess) = 0;
};

} // namespace game
