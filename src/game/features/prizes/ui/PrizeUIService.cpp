#include "game/base/kernel/utils/Tools.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/prizes/ui/PrizeUIModel.h"
#include "game/features/rotating_events/RotatingEventRewardType.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"
#include "game/features/season_pass/SeasonPassRewardStaticModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/UIServices.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

namespace {

constexpr const char* ItemColor = "009522";
constexpr const char* DefaultColor = "2A47FF";

ePrizeType KindOf(const RotatingEventRewardStaticModel& reward) {
    using enum RotatingEventRewardType;
    switch (ToRewardType(reward.type)) {
    case Gacha:
        return ePrizeType::GACHA;
    case Gems:
    case RESOURCES:
        return ePrizeType::RESOURCE;
    case PremiumResearch:
        return ePrizeType::PREMIUM_RESEARCH;
    case Item:
        return ePrizeType::ITEM;
    case TOKEN_ENTITY:
        return ePrizeType::TOKEN_ENTITY;
    case SELECTABLE:
        return ePrizeType::SELECTABLE;
    default:
        return ePrizeType::UNKOWN;
    }
}

class PrizeUIService : public IPrizeUIService {
public:
    static void Describe(Type<PrizeUIService>& type) { INJECT(_container, _resourcesUIService); }

    PrizeData GetPrizeData(const RotatingEventRewardStaticModel& reward,
                           const std::string& overWriteColorHex) const override {
        const ePrizeType kind = KindOf(reward);
        const Color color =
            overWriteColorHex.empty() ? ColorOf(kind, reward.internalId) : Tools::HexToRGB(overWriteColorHex);
        return {reward.id, reward.internalId, kind, reward.amount, color};
    }

    Ref<IPrizeUIModel> GetPrizeUIModel(const RotatingEventRewardStaticModel& reward,
                                       const std::string& overWriteColorHex) const override {
        return PrizeUIModel::Create(*_container, GetPrizeData(reward, overWriteColorHex), true);
    }

    PrizeData GetPrizeData(const SeasonPassRewardStaticModel& reward) const override {
        return {reward.id, reward.internalId, reward.Kind(), reward.amount, Color{1, 1, 1, 1}};
    }

    Ref<IPrizeUIModel> GetPrizeUIModel(const SeasonPassRewardStaticModel& reward) const override {
        return PrizeUIModel::Create(*_container, GetPrizeData(reward), true);
    }

private:
    Color ColorOf(ePrizeType kind, const std::string& internalId) const {
        if (kind == ePrizeType::RESOURCE) {
            return _resourcesUIService->GetResourceColor(ResourceUtils::ToResource(internalId));
        }
        return Tools::HexToRGB(kind == ePrizeType::ITEM ? ItemColor : DefaultColor);
    }

    Inject<Container> _container;
    Inject<IResourcesUIService> _resourcesUIService;
};

} // namespace

REGISTER(PrizeUIService);
BIND_UI_SERVICE(IPrizeUIService, PrizeUIService);

} // namespace game
