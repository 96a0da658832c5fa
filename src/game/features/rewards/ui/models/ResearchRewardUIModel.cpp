/*
 * Presents a premium research as it was before the reward and as it is now. Injection gathers the
 * static data, the current state and the backed-up one, and the getters build their texts, colours
 * and icons from these.
 */
#include "game/features/rewards/ui/models/ResearchRewardUIModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/kernel/utils/ColorLibrary.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"

namespace game {

DESCRIBE(ResearchRewardUIModel) {
    INJECT(_premiumResearchSystem, _premiumResearchesBackup, _dynamicModel, _marketSystem, _colorLibrary);
}

void ResearchRewardUIModel::OnInject() {
    // Comes first, because the name and icon below are read from it.
    _research = _premiumResearchSystem->GetResearchStaticModel(_id);
    _now = _dynamicModel->GetPremiumResearch(_id);
    // Taken from the backup, as the dynamic model knows only the present state.
    _before = _premiumResearchesBackup->Get(_id);
    _name = Localization::Get(_research->id, "RESEARCHES");
    _icon = _assetProvider->ProvideResourceByName(_research->icon);
}

Ref<Sprite> ResearchRewardUIModel::BonusIcon() const {
    return _assetProvider->ProvideResourceByName(_research->bonus_icon);
}

std::string ResearchRewardUIModel::RarityLabel() const {
    // The tier becomes part of the key: tier 2 reads UI_PREMIUM_RESEARCH_TIER_2. A new tier needs
    // a text here and a colour below.
    return Localization::Get(fmt::format("UI_PREMIUM_RESEARCH_TIER_{0}", Tier()));
}

Color ResearchRewardUIModel::RarityColor() const {
    return _colorLibrary->GetAssociatedColor(fmt::format("premium_research_widget_tier_{0}", Tier()));
}

std::string ResearchRewardUIModel::BonusDescription(int level) const {
    // The level is passed in, so the bonus can be described for a level other than the current
    // one.
    return _research->GetDescriptionBonus(level, *_marketSystem);
}

} // namespace game
