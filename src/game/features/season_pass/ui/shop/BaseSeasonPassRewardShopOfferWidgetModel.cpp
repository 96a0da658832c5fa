/*
 * Sums up a pass's rewards by kind, one model for each tile of the shop. Create picks a subclass
 * for the requested type; the subclass names a prize type and a set of ids, and GetRewards filters
 * the pass's rewards by these and by the chosen tracks. HasRewards and the quantities rest on that
 * filter, which runs anew at each call, so nothing is cached. Subclasses differ in where the icon
 * comes from and in what is counted: summed amounts, money or the number of boxes.
 */
#include "game/features/season_pass/ui/shop/BaseSeasonPassRewardShopOfferWidgetModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/boosters/time_warps/TimeWarpService.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/prizes/PrizeData.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

using Summary = BaseSeasonPassRewardShopOfferWidgetModel;

class LegendaryManagerSeasonPassRewardShopOfferWidgetModel : public Summary {
public:
    static void Describe(Type<LegendaryManagerSeasonPassRewardShopOfferWidgetModel>& type) {
        INJECT(_managersUIService);
    }
    using Summary::Summary;

    eTemplateType TemplateType() const override { return eTemplateType::BIG; }
    // The same id filters the rewards and picks the icon, so the two agree. The list has exactly
    // one entry, so First has something to return even when the pass holds no such reward.
    Ref<Sprite> Icon() const override { return _managersUIService->GetManagerIcon(GetInternalIds().First()); }
    // Puts a prefix before the summed amounts: rewards of 1 and 2 managers read as x3.
    std::string Quantity() const override { return "x" + Summary::Quantity(); }

private:
    ePrizeType GetRewardType() const override { return ePrizeType::MANAGER; }
    List<std::string> GetInternalIds() const override { return {IGeneratorManagersUIService::LEGENDARY_MANAGER_ID}; }

    Inject<IGeneratorManagersUIService> _managersUIService;
};

/// Counted in the money that they would pay now.
class TimeWarpSeasonPassRewardShopOfferWidgetModel : public Summary {
public:
    static void Describe(Type<TimeWarpSeasonPassRewardShopOfferWidgetModel>& type) {
        INJECT(_staticModel, _assetProvider, _timeWarpService);
    }
    using Summary::Summary;

    Ref<Sprite> Icon() const override {
        // The first matching reward lends its item's icon to the whole tile. This needs at least
        // one reward, so HasRewards has to be true before it is called.
        return _assetProvider->ProvideResourceByName(_staticModel->GetItem(GetRewards().First()->internalId)->iconName);
    }

    std::string Quantity() const override {
        // Each reward counts as one warp: its item's timeAmount is turned into money and added,
        // and the reward's own amount is not read. Two rewards with items of 3600 and 7200 seconds
        // give the money for 3600 plus the money for 7200.
        double money = 0;
        for (const Ref<SeasonPassRewardStaticModel>& reward : GetRewards()) {
            const int seconds = _staticModel->GetItem(reward->internalId)->timeAmount;
            money += _timeWarpService->GetAmountOfMoneyGeneratedByTimeWarp(static_cast<float>(seconds));
        }
        return ResourceUtils::ToSpriteAssetAmount(eResource::MONEY, money);
    }

private:
    ePrizeType GetRewardType() const override { return ePrizeType::ITEM; }

    List<std::string> GetInternalIds() const override {
        // The prize type ITEM alone does not tell time warps from other items, so the ids do the
        // narrowing. They are gathered from the item table by type, and a time warp added to the
        // data is therefore counted with no change here.
        return _staticModel->items.Keys().Where(
            [this](const std::string& id) { return _staticModel->GetItem(id)->type == GalvoraItemType::TimeWarp.Id; });
    }

    Inject<MarketGameStaticModel> _staticModel;
    Inject<IAssetProvider> _assetProvider;
    Inject<TimeWarpService> _timeWarpService;
};

class BoxSeasonPassRewardShopOfferWidgetModel : public Summary {
public:
    static void Describe(Type<BoxSeasonPassRewardShopOfferWidgetModel>& type) {
        INJECT(_managersSettings, _staticModel, _assetProvider);
    }

    // The box id has three uses: it selects the rewards, finds the shop pack and, failing that,
    // finds the gacha view. It has to be valid as a reward's internalId for anything to be
    // counted.
    BoxSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks, std::string boxId)
        : Summary(pass, tracks), _boxId(std::move(boxId)) {}

    /// A box that the shop does not sell has only its gacha's icon.
    Ref<Sprite> Icon() const override {
        const Ref<ShopPackSettings> pack = _managersSettings->GetShopPackSettings(_boxId);
        return pack ? pack->packIcon
                    : _assetProvider->ProvideResourceByName(_staticModel->GetGachaView(_boxId)->icon_gacha);
    }
    // Counts reward entries instead of adding their amounts, unlike the base: three entries show
    // as 3 whatever amount each one has.
    std::string Quantity() const override { return NumberUtils::ToReadableValue(GetRewards().Count()); }

private:
    ePrizeType GetRewardType() const override { return ePrizeType::GACHA; }
    List<std::string> GetInternalIds() const override { return {_boxId}; }

    Inject<GeneratorManagersUISettings> _managersSettings;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IAssetProvider> _assetProvider;
    std::string _boxId;
};

// Differs from its parent only in the box id it passes on, so the filter, icon and count are all
// inherited.
class AdvancedBoxSeasonPassRewardShopOfferWidgetModel : public BoxSeasonPassRewardShopOfferWidgetModel {
public:
    AdvancedBoxSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks)
        : BoxSeasonPassRewardShopOfferWidgetModel(pass, tracks, "advance_manager_box") {}
};

class ExpertBoxSeasonPassRewardShopOfferWidgetModel : public BoxSeasonPassRewardShopOfferWidgetModel {
public:
    ExpertBoxSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks)
        : BoxSeasonPassRewardShopOfferWidgetModel(pass, tracks, "expert_manager_box") {}
};

class ResourceSeasonPassRewardShopOfferWidgetModel : public Summary {
public:
    static void Describe(Type<ResourceSeasonPassRewardShopOfferWidgetModel>& type) { INJECT(_resourcesUIService); }

    // The resource settles both the icon and, through ToStaticId, the id that rewards must have.
    // Quantity is inherited, so rewards of 50 and 100 are summed to 150.
    ResourceSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks,
                                                 eResource resource)
        : Summary(pass, tracks), _resource(resource) {}

    Ref<Sprite> Icon() const override { return _resourcesUIService->GetResourceGroupIcon(_resource); }

private:
    ePrizeType GetRewardType() const override { return ePrizeType::RESOURCE; }
    List<std::string> GetInternalIds() const override { return {ResourceUtils::ToStaticId(_resource)}; }

    Inject<IResourcesUIService> _resourcesUIService;
    eResource _resource;
};

// Fixes the resource in the constructor, so Create can build this tile from the same two arguments
// as the others.
class GemsSeasonPassRewardShopOfferWidgetModel : public ResourceSeasonPassRewardShopOfferWidgetModel {
public:
    GemsSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks)
        : ResourceSeasonPassRewardShopOfferWidgetModel(pass, tracks, eResource::GEMS) {}
};

class DiscoveryPointsSeasonPassRewardShopOfferWidgetModel : public ResourceSeasonPassRewardShopOfferWidgetModel {
public:
    DiscoveryPointsSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& pass, SummedTracks tracks)
        : ResourceSeasonPassRewardShopOfferWidgetModel(pass, tracks, eResource::DISCOVERY_POINTS) {}
};

// Answers for a type that has no summary, so Create can return an object where it would otherwise
// have null. HasRewards is false, which lets a caller filter the tile out before it meets the null
// icon. It does not derive from the summing base and needs no pass.
class NotFoundSeasonPassRewardShopOfferWidgetModel : public IRewardShopOfferWidgetModel {
public:
    eTemplateType TemplateType() const override { return eTemplateType::REGULAR; }
    bool HasRewards() const override { return false; }
    Ref<Sprite> Icon() const override { return nullptr; }
    std::string Quantity() const override { return "0"; }
};

} // namespace

// The classes listed are the ones that declare Describe. Those that merely fix a box id or a
// resource add no injected fields of their own.
REGISTER(LegendaryManagerSeasonPassRewardShopOfferWidgetModel);
REGISTER(TimeWarpSeasonPassRewardShopOfferWidgetModel);
REGISTER(BoxSeasonPassRewardShopOfferWidgetModel);
REGISTER(ResourceSeasonPassRewardShopOfferWidgetModel);

Ref<IRewardShopOfferWidgetModel> BaseSeasonPassRewardShopOfferWidgetModel::Create(Container& container,
                                                                                  ISeasonPassEventController& pass,
                                                                                  eRewardShopOfferType type,
                                                                                  SummedTracks tracks) {
    switch (type) {
    case eRewardShopOfferType::LEGENDARY_MANAGER:
        return container.Create<LegendaryManagerSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    case eRewardShopOfferType::TIME_WARP:
        return container.Create<TimeWarpSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    case eRewardShopOfferType::ADVANCED_BOX:
        return container.Create<AdvancedBoxSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    case eRewardShopOfferType::EXPERT_BOX:
        return container.Create<ExpertBoxSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    case eRewardShopOfferType::GEMS:
        return container.Create<GemsSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    case eRewardShopOfferType::DISCOVERY_POINTS:
        return container.Create<DiscoveryPointsSeasonPassRewardShopOfferWidgetModel>(pass, tracks);
    default:
        // TOKEN_ENTITY and BOOSTER end here, as would a new type added to the enum without a case.
        // The object has nothing to inject, so it is made without the container.
        return New<NotFoundSeasonPassRewardShopOfferWidgetModel>();
    }
}

// Starts from zero, so a pass without matching rewards gives 0. Amounts of 2, 3 and 5 give 10. The
// total is kept in an int and has to fit one.
std::string BaseSeasonPassRewardShopOfferWidgetModel::Quantity() const {
    int sum = 0;
    for (const Ref<SeasonPassRewardStaticModel>& reward : GetRewards()) {
        sum += reward->amount;
    }
    return NumberUtils::ToReadableValue(sum);
}

// Takes the static data of each reward and keeps what passes three tests: kind, id and track. None
// of them asks whether the player has already claimed the reward, so the result is what the tracks
// hold in total, not what is left.
List<Ref<SeasonPassRewardStaticModel>> BaseSeasonPassRewardShopOfferWidgetModel::GetRewards() const {
    // Fetched once, outside the filter, because the time warp version searches the whole item
    // table. Asking inside the lambda would repeat that search for reward after reward.
    const List<std::string> ids = GetInternalIds();
    return _pass->Model()
        ->RewardControllers()
        .Select([](const auto& reward) { return reward->Model()->StaticModel; })
        .Where([&](const auto& reward) {
            return reward->Kind() == GetRewardType() && ids.Contains(reward->internalId) && IsCounted(*reward);
        });
}

// A reward without flags belongs to the free track. With only includePremium set, a premium reward
// counts, while a free one or one that is just elite does not. A reward with both flags counts if
// either track is wanted, and still only once. With no track set, nothing counts.
bool BaseSeasonPassRewardShopOfferWidgetModel::IsCounted(const SeasonPassRewardStaticModel& reward) const {
    return (reward.isElite && _tracks.includeElite) || (reward.isPremium && _tracks.includePremium) ||
           (!reward.isElite && !reward.isPremium && _tracks.includeFree);
}

} // namespace game
