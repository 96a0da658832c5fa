/*
 * Turns the quest data into what the board, its cards and the extra reward popup show. The getters
 * work out their answer on each call, so it follows the quest system without any refresh here. The
 * board filters the active quests, wraps each in a card model and fills up with empty ones. The
 * popup follows a chain from milestone to gacha to item to resource, and a missing link ends in an
 * empty result.
 */
#include "game/features/quests/ui/QuestsBoardUIModel.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/gacha/GachaSpinStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestsExtraRewardsSubcontroller.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

// The default constructor leaves all three pointers null, which makes the card empty. Only the two
// ids and State() check for that, so the other getters need a card built here.
QuestCardUIModel::QuestCardUIModel(Ref<MarketQuestDynamicModel> quest, Ref<MarketQuestStaticModel> staticModel,
                                   Ref<CurrentQuestModel> progress)
    : _quest(std::move(quest)), _staticModel(std::move(staticModel)), _progress(std::move(progress)) {}

DESCRIBE(QuestCardUIModel) {
    INJECT(_resourcesUIService, _questSystem, _resourcesCacheService, _assetProvider);
}

DESCRIBE(QuestsBoardUIModel) {
    INJECT(_diContainer, _questSystem, _questsHelper);
}

DESCRIBE(QuestExtraRewardPopupUIModel) {
    INJECT(_questSystem, _resourcesUIService, _staticModelProvider, _staticModel);
}

std::string QuestCardUIModel::QuestDynamicId() const {
    return _quest ? _quest->id : "";
}

std::string QuestCardUIModel::QuestStaticId() const {
    return _staticModel ? _staticModel->id : "";
}

// The order of the checks matters: a quest that no longer has a progress record is COMPLETED, and
// only one that still has a record is asked whether it is done, which makes it CLAIMABLE.
eQuestCardState QuestCardUIModel::State() const {
    if (!_quest || !_questSystem->FindQuestProgress(_quest->id)) {
        return eQuestCardState::COMPLETED;
    }
    return _questSystem->IsQuestCompleted(_quest->id) ? eQuestCardState::CLAIMABLE : eQuestCardState::IN_PROGRESS;
}

Ref<Sprite> QuestCardUIModel::Icon() const {
    return _assetProvider->ProvideResourceByName(_staticModel->icon);
}

// Only the first reward of the quest, index 0, is pictured.
Ref<Sprite> QuestCardUIModel::RewardIcon() const {
    return _resourcesUIService->GetResourceDefaultIcon(ResourceUtils::ToResource(_staticModel->GetResourceRewardId(0)));
}

double QuestCardUIModel::RewardValue() const {
    return _progress->moneyPrize;
}

std::string QuestCardUIModel::Description() const {
    return Format(Localization::Get(_staticModel->description, "QUEST"),
                  NumberUtils::ToReadableValue(_staticModel->GetTargetValueDouble(0)));
}

// A text such as "5 /10 " comes out as "5/10".
std::string QuestCardUIModel::ProgressText() const {
    const std::string text =
        MarketQuestSystem::GenerateVisualProgressText(CurrentValue(), _progress->VisualObjective());

    // A number without a unit still has the blank that would go before one.
    return std::string(Trim(Replace(text, " /", "/")));
}

// The division needs an objective other than zero. For a positive one the result stays between 0
// and 1, because CurrentValue() is held between 0 and the objective.
float QuestCardUIModel::Progress() const {
    return static_cast<float>(CurrentValue() / _progress->VisualObjective());
}

bool QuestCardUIModel::CanNavigate() const {
    return _staticModel->showGoButton;
}

// The statistic runs on across quests, so its value at the start is taken off. From 100 to 130
// with an objective of 20, the 30 gained are capped to 20, and 5 still flying leave 15. Capping
// first matters: 30 less 5 would still be over 20, and the bar would look full too early. The
// floor of 0 covers more flying than was reached.
double QuestCardUIModel::CurrentValue() const {
    const double reached =
        std::min(_progress->OffsetedStatisticValue() - _progress->startCounter, _progress->VisualObjective());
    return std::max(reached - _resourcesCacheService->GetCachedAmount(_quest->id), 0.0);
}

// A claimable extra reward comes before the quests, so it shows even while some are still running,
// but only with special quests switched on.
eQuestsBoardState QuestsBoardUIModel::State() const {
    if (TestABUtils::ShowSpecialQuests() && _questSystem->ExtraRewards()->CanClaimAnyReward()) {
        return eQuestsBoardState::EXTRA_CLAIMABLE;
    }
    return ActiveQuests().IsEmpty() ? eQuestsBoardState::COMPLETED : eQuestsBoardState::IN_PROGRESS;
}

List<Ref<IQuestCardUIModel>> QuestsBoardUIModel::QuestCards() const {
    // The groups are refreshed before the active quests are read, so that the cards show the
    // result.
    _questSystem->RefreshAllQuestGroups();
    List<Ref<IQuestCardUIModel>> cards;
    for (const Ref<CurrentQuestModel>& progress : ActiveQuests()) {
        const Ref<MarketQuestDynamicModel> quest = _questsHelper->GetQuestDynamicModel(progress->currentQuestId);
        // A slot whose quest model is not found takes no place, so a later one can move up. If two
        // are found in all, the loop below adds one empty card.
        if (quest && cards.Count() < QUESTS_TO_SHOW) {
            cards.Add(_diContainer->Create<QuestCardUIModel>(
                quest, _questsHelper->GetQuestStaticModel(quest->template_id), progress));
        }
    }
    while (cards.Count() < QUESTS_TO_SHOW) {
        cards.Add(_diContainer->Create<QuestCardUIModel>());
    }
    return cards;
}

float QuestsBoardUIModel::ProgressToExtraReward() const {
    return _questSystem->ExtraRewards()->NextMilestoneNormalizedProgress();
}

// Slots can be null or hold NO_QUEST, and neither counts as active. State() and QuestCards() share
// this filter.
List<Ref<CurrentQuestModel>> QuestsBoardUIModel::ActiveQuests() const {
    return _questSystem->GetActiveQuests(_questSystem->GetIslandQuestGroup())
        .Where([](const Ref<CurrentQuestModel>& slot) {
            return slot && slot->currentQuestId != CurrentQuestModel::NO_QUEST;
        });
}

Ref<Sprite> QuestExtraRewardPopupUIModel::RewardIcon() const {
    const std::optional<eResource> resource = RewardResource();
    return resource ? _resourcesUIService->GetResourceDefaultIcon(*resource) : nullptr;
}

Ref<Sprite> QuestExtraRewardPopupUIModel::RewardGroupIcon() const {
    const std::optional<eResource> resource = RewardResource();
    return resource ? _resourcesUIService->GetResourceGroupIcon(*resource) : nullptr;
}

// Takes the first value, while RewardResource() takes the first key of the same map, so amount and
// icon belong to one item.
double QuestExtraRewardPopupUIModel::RewardValue() const {
    const Map<std::string, int> items = RewardItems();
    return items.IsEmpty() ? 0 : items.Values().First();
}

// The milestone index is checked against the gachas before use, so an index outside them gives an
// empty map, as does an unknown spin or view.
Map<std::string, int> QuestExtraRewardPopupUIModel::RewardItems() const {
    const QuestsExtraRewardsSubcontroller& rewards = *_questSystem->ExtraRewards();
    const int milestone = rewards.GetNextMilestoneToClaimIndex();
    const auto spin =
        rewards.Gachas().HasIndex(milestone) ? _staticModel->GetGachaSpin(rewards.Gachas()[milestone]) : nullptr;
    const Ref<GachaViewStaticModel> view = spin ? _staticModel->GetGachaView(spin->gacha) : nullptr;
    return view ? view->ItemsQuantity() : Map<std::string, int>();
}

// The key is the id of a sale item, whose type names the resource. An unknown item gives no
// resource and so no icons, though RewardValue() can still return its amount.
std::optional<eResource> QuestExtraRewardPopupUIModel::RewardResource() const {
    const Map<std::string, int> items = RewardItems();
    const Ref<SaleItemStaticModel> item =
        items.IsEmpty() ? nullptr : _staticModelProvider->GetSaleItem(items.Keys().First());
    return item ? std::optional(ResourceUtils::ToResource(item->type)) : std::nullopt;
}

} // namespace game
