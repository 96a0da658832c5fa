/*
 * Turns a quest's id into the reward amount, icon and description that the interface shows. Each
 * method looks the quest up again and answers an unknown id with 0, null or an empty text. Where a
 * quest has several rewards or targets, the first one is used.
 */
#include "game/ui/hud/quests/QuestsUIService.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/kernel/format/ExtensionsUtil.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/quests/market/MarketQuestStaticModel.h"
#include "game/quests/market/MarketQuestsHelper.h"
#include "game/services/assets/IAssetProvider.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

namespace {

constexpr double Million = 1e6;

} // namespace

BIND_UI_SERVICE(IQuestsUIService, QuestsUIService);

DESCRIBE(QuestsUIService) {
    INJECT(_questHelper, _vipSystem, _assetProvider);
}

double QuestsUIService::GetRewardAmount(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questHelper->GetQuestStaticModel(questId);
    if (!quest) {
        return 0;
    }
    const int amount = quest->GetResourceRewardAmount(0);
    // For "vip" the stored amount is not the reward itself: the VIP system calculates the money
    // from it. Other rewards show the amount unchanged.
    return quest->GetResourceRewardId(0) == "vip" ? _vipSystem->CalculateMoneyReward(static_cast<float>(amount))
                                                  : amount;
}

Ref<Sprite> QuestsUIService::GetIcon(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questHelper->GetQuestStaticModel(questId);
    return quest ? _assetProvider->ProvideResourceByName(quest->icon) : nullptr;
}

std::string QuestsUIService::GetDescription(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questHelper->GetQuestStaticModel(questId);
    if (!quest) {
        return {};
    }
    const double target = quest->GetTargetValueDouble(0);
    std::string unit;
    // A target of 999,999 is written without decimals, while 1,000,000 takes the other format.
    // Either call also fills in the unit, which is why the two are joined only afterwards.
    const std::string number = target < Million ? ToShortNoDecimalsUnit(target, unit) : ToShortUnit(target, unit);
    // Number and unit go in as one argument, so a translation can place them but not separate
    // them.
    return Format(Localization::Get(quest->description, "QUEST"), number + unit);
}

} // namespace game::ui
