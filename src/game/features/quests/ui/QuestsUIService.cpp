/*
 * Answers what the UI shows of a quest, given only its id: reward, icon and description. The
 * reward comes from the quest system, while icon and text come from the quest's template, which is
 * looked up again on each call. A quest without a template gets a null icon and an empty text.
 */
#include "game/features/quests/ui/QuestsUIService.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/kernel/format/ExtensionsUtil.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

constexpr double Million = 1e6;

} // namespace

BIND_UI_SERVICE(IQuestsUIService, QuestsUIService);

DESCRIBE(QuestsUIService) {
    INJECT(_questHelper, _questSystem, _assetProvider);
}

double QuestsUIService::GetRewardAmount(const std::string& questId) const {
    return _questSystem->GetQuestRewardAmount(questId);
}

Ref<Sprite> QuestsUIService::GetIcon(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questHelper->GetTemplateOfQuest(questId);
    return quest ? _assetProvider->ProvideResourceByName(quest->icon) : nullptr;
}

std::string QuestsUIService::GetDescription(const std::string& questId) const {
    const Ref<MarketQuestStaticModel> quest = _questHelper->GetTemplateOfQuest(questId);
    if (!quest) {
        return {};
    }
    const double target = quest->GetTargetValueDouble(0);
    std::string unit;
    // A target of 999,999 is shortened without decimals, while 1,000,000 already takes
    // ToShortUnit. Whichever call runs also fills the unit, so it has to come before the two are
    // joined.
    const std::string number = target < Million ? ToShortNoDecimalsUnit(target, unit) : ToShortUnit(target, unit);
    return Format(Localization::Get(quest->description, "QUEST"), number + unit);
}

} // namespace game
