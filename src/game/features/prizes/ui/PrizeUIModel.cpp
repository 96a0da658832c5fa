/*
 * Turns prize data into the icon, name and description that widgets show, with one model class for
 * each way of looking a prize up. PrizeUIModel::Create chooses the class by the prize's type, and
 * the container creates it so that its services are injected. The models keep only the data and
 * look up sprites and texts on each call, mostly by the prize's InternalId. A flag given at
 * creation makes some models describe a prize by its plain amount rather than by a duration or a
 * sentence.
 */
#include "game/features/prizes/ui/PrizeUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

// The number of units passed to the time formatter for both kinds of duration below.
constexpr int DurationUnits = 2;

class GachaPrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<GachaPrizeUIModel>& type) { INJECT(_staticModel); }
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override { return SpriteNamed(View()->icon_gacha); }
    Ref<Sprite> SmallIcon() const override { return SpriteNamed(View()->icon_gacha_small); }
    // Uses the delta format, unlike the base class, and does not depend on
    // _useAmountForDescription.
    std::string Description() const override { return NumberUtils::ToReadableValueDelta(_data.Amount); }

    std::string Name() const override {
        // An InternalId of "abc" gives the key UI_ABC_TITLE. If the texts lack that key, the
        // default title is used, so a new gacha can be shown before its own text exists.
        const std::string key = "UI_" + ToUpper(_data.InternalId) + "_TITLE";
        return Localization::Get(Localization::Has(key) ? key : "UI_DEFAULT_REWARD_TITLE");
    }

private:
    Ref<GachaViewStaticModel> View() const { return _staticModel->GetGachaView(_data.InternalId); }

    Inject<MarketGameStaticModel> _staticModel;
};

class ResourcePrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<ResourcePrizeUIModel>& type) { INJECT(_resourcesUIService); }
    using PrizeUIModel::PrizeUIModel;

    // The large icon stands for a group of the resource, while the small one is the resource's
    // default icon.
    Ref<Sprite> Icon() const override { return _resourcesUIService->GetResourceGroupIcon(Resource()); }
    Ref<Sprite> SmallIcon() const override { return _resourcesUIService->GetResourceDefaultIcon(Resource()); }
    std::string Name() const override { return _resourcesUIService->GetResourceName(Resource()); }

private:
    eResource Resource() const { return ResourceUtils::ToResource(_data.InternalId); }

    Inject<IResourcesUIService> _resourcesUIService;
};

// Serves items and vehicles, and is the base for boosters. An id that the tables do not know gives
// null icons, the fallback name and an empty description instead of a failure.
class ItemPrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<ItemPrizeUIModel>& type) { INJECT(_staticModel); }
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override { return Item() ? SpriteNamed(Item()->iconName) : nullptr; }
    Ref<Sprite> SmallIcon() const override { return Item() ? SpriteNamed(Item()->smallIconName) : nullptr; }

    std::string Name() const override {
        // An unknown item leaves the type empty, so the comparisons below still run without
        // touching a null item.
        const std::string type = Item() ? Item()->type : std::string();
        if (type == GalvoraItemType::TimeWarp.Id) {
            return Localization::Get("UI_GACHA_ITEM_TIMEWARP_NAME");
        }
        if (type == GalvoraItemType::Booster.Id || type == GalvoraItemType::DraftBooster.Id) {
            return Localization::Get("UI_GACHA_ITEM_BOOSTER_NAME");
        }
        return type == GalvoraItemType::NoAdsItemTemporal.Id ? Localization::Get("UI_NO_ADS_TEMP") : "Item";
    }

    std::string Description() const override {
        if (!Item()) {
            return {};
        }
        const bool lasts = Item()->timeAmount > 0;
        // With the flag off, a timeAmount of 3600 goes to Duration. With the flag on, or with a
        // timeAmount of 0, the description is the amount of the prize.
        return lasts && !_useAmountForDescription ? Duration(Item()->timeAmount) : PrizeUIModel::Description();
    }

private:
    // Virtual so that a subclass can change the range of units alone, while Description keeps
    // deciding whether a duration is shown at all.
    virtual std::string Duration(int seconds) const {
        return ToShortReadableTime(seconds, DurationUnits, TIME_UNIT::SECOND, TIME_UNIT::HOUR);
    }

    // Looked up anew on each call and may be null, so callers test it before they read a field.
    Ref<GalvoraItemStaticModel> Item() const { return _staticModel->GetItem(_data.InternalId); }

    Inject<MarketGameStaticModel> _staticModel;
};

class BoosterPrizeUIModel : public ItemPrizeUIModel {
public:
    using ItemPrizeUIModel::ItemPrizeUIModel;

    // The prize's type already says that this is a booster, so the name does not depend on the
    // item being in the tables.
    std::string Name() const override { return Localization::Get("UI_GACHA_ITEM_BOOSTER_NAME"); }

private:
    // The units run from minutes to days here, where other items use seconds to hours.
    std::string Duration(int seconds) const override {
        return ToShortReadableTime(seconds, DurationUnits, TIME_UNIT::MINUTE, TIME_UNIT::DAY);
    }
};

class ResearchPrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<ResearchPrizeUIModel>& type) { INJECT(_researchSystem); }
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override {
        // The research must exist in the system, because the result is read without a null check;
        // items above tolerate a missing entry.
        return SpriteNamed(_researchSystem->GetResearchStaticModel(_data.InternalId)->icon);
    }
    std::string Name() const override { return Localization::Get(_data.InternalId, "RESEARCHES"); }

    std::string Description() const override {
        // _data.Amount is used either way: alone when the flag is on, or placed in a localized
        // sentence when it is off.
        return _useAmountForDescription ? PrizeUIModel::Description()
                                        : Localization::GetFormatted("UI_PREMIUM_RESEARCH_DESC", _data.Amount);
    }

private:
    Inject<PremiumResearchSystem> _researchSystem;
};

class TokenEntityPrizeUIModel : public PrizeUIModel {
public:
    static void Describe(engine::Type<TokenEntityPrizeUIModel>& type) { INJECT(_staticModel, _eventUIService); }
    using PrizeUIModel::PrizeUIModel;

    // The large picture is the ride and the small one its token, which lets TokenEntityPrizeWidget
    // show both.
    Ref<Sprite> Icon() const override { return _eventUIService->GetEventRideSprite(_data.InternalId); }
    Ref<Sprite> SmallIcon() const override { return _eventUIService->GetEventTokenSprite(_data.InternalId); }

    std::string Name() const override {
        // InternalId holds a token's id, not a ride's, so the rides are searched for the one that
        // uses this token. The first match gives the name, and the cost grows with the number of
        // rides.
        for (const auto& [id, ride] : _staticModel->generatorStaticModelsToken) {
            if (ride->tokenId == _data.InternalId) {
                return Localization::GetFormatted("UI_TOKEN_ENTITY_FORMAT", _eventUIService->GetRideName(ride->id));
            }
        }
        // Reached when no ride uses the token; the text is the same as that of a generic prize.
        return Localization::Get("UI_REWARD");
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

/// A chest of the ranking, whose contents the player chooses.
class SelectablePrizeUIModel : public PrizeUIModel {
public:
    using PrizeUIModel::PrizeUIModel;

    Ref<Sprite> Icon() const override {
        return SpriteNamed(IsForTheWinner() ? "icon_chest_rotating_event_expert" : "icon_chest_rotating_event_basic");
    }

    std::string Name() const override {
        return Localization::Get(IsForTheWinner() ? "UI_TOP_1_RANKING_CHEST_NAME" : "UI_TOP_2_RANKING_CHEST_NAME");
    }

private:
    // Compares the prize's Id, not its InternalId. Any other Id gets the basic chest and the
    // second name, so a further tier needs its own branch in Icon and Name.
    bool IsForTheWinner() const { return _data.Id == "SELECTABLE_TOP_1_REWARD"; }
};

} // namespace

DESCRIBE(PrizeUIModel) {
    INJECT(_assetProvider);
}

DESCRIBE(ManagerPrizeUIModel) {
    INJECT(_managersSystem, _managersUIService);
}

REGISTER(GachaPrizeUIModel);
REGISTER(ResourcePrizeUIModel);
REGISTER(ItemPrizeUIModel);
REGISTER(ResearchPrizeUIModel);
REGISTER(TokenEntityPrizeUIModel);

// Each model gets the same two arguments, so a new model class needs a constructor that takes the
// data and the flag. Tracks do not come here for SELECTABLE prizes: PrizeGoalWidgetUIModel creates
// the generic model for them itself.
Ref<PrizeUIModel> PrizeUIModel::Create(Container& container, const PrizeData& data, bool useAmountForDescription) {
    switch (data.Type) {
    case ePrizeType::GACHA:
        return container.Create<GachaPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::MANAGER:
        return container.Create<ManagerPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::RESOURCE:
        return container.Create<ResourcePrizeUIModel>(data, useAmountForDescription);
    // Vehicles are looked up in the item table like any other item.
    case ePrizeType::VEHICLE:
    case ePrizeType::ITEM:
        return container.Create<ItemPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::BOOSTER:
        return container.Create<BoosterPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::PREMIUM_RESEARCH:
        return container.Create<ResearchPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::TOKEN_ENTITY:
        return container.Create<TokenEntityPrizeUIModel>(data, useAmountForDescription);
    case ePrizeType::SELECTABLE:
        return container.Create<SelectablePrizeUIModel>(data, useAmountForDescription);
    // There is no default label, so a compiler can warn about a type that is missing from the
    // switch. This case, and a value outside the enum, end at the generic model below.
    case ePrizeType::UNKOWN:
        break;
    }
    return container.Create<GenericPrizeUIModel>(data, useAmountForDescription);
}

Ref<Sprite> PrizeUIModel::SmallIcon() const {
    // Calls the virtual Icon, so a model without a small picture of its own, such as a manager or
    // a research, shows its large one.
    return Icon();
}

std::string PrizeUIModel::Description() const {
    return NumberUtils::ToReadableValue(_data.Amount);
}

Ref<Sprite> PrizeUIModel::SpriteNamed(const std::string& name) const {
    return _assetProvider->ProvideResourceByName(name);
}

Ref<Sprite> GenericPrizeUIModel::Icon() const {
    // There is no picture for a prize of unknown kind, so callers must be ready for a null sprite.
    return nullptr;
}

std::string GenericPrizeUIModel::Name() const {
    return Localization::Get("UI_REWARD");
}

std::string GenericPrizeUIModel::Description() const {
    // Writes the amount with separators, where the base class uses the readable format, and
    // ignores the flag.
    return ToDotSeparated(_data.Amount);
}

Ref<Sprite> ManagerPrizeUIModel::Icon() const {
    // The sprite's name is the manager's id in lower case, so the asset must be named that way.
    return SpriteNamed(ToLower(_data.InternalId));
}

std::string ManagerPrizeUIModel::Name() const {
    return _managersUIService->GetManagerName(_data.InternalId);
}

std::string ManagerPrizeUIModel::Description() const {
    return _useAmountForDescription ? PrizeUIModel::Description()
                                    : Localization::GetFormatted("UI_GENERATOR_MANAGER_SALE_SHOP", _data.Amount);
}

eGeneratorManagerRarity ManagerPrizeUIModel::Rarity() const {
    const Ref<IGeneratorManagerController> manager = _managersSystem->Find(_data.InternalId);
    // A manager that the system cannot find counts as COMMON, so ManagerPrizeWidget shows it
    // without the legendary content.
    return manager ? GeneratorManagerRarityUtils::ToGeneratorManagerRarity(manager->Model()->StaticModel()->Rarity())
                   : eGeneratorManagerRarity::COMMON;
}

} // namespace game
