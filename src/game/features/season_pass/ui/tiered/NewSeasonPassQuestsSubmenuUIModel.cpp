/*
 * Supplies the quests page with one model per tier, and each of those with one model per quest. A
 * tier model walks the quest slots of the pass and keeps the valid ones that belong to its tier. A
 * quest model remembers which quest its slot held, then asks the quest services for the text,
 * reward and progress of that id. Row models are built anew whenever the list is requested, which
 * is how a refilled slot gets its new quest onto the page.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/prizes/PassTiers.h"
#include "game/features/prizes/ui/PassTicketWidgetUIModel.h"
#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/ui/QuestsUIService.h"
#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenuUIModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

namespace {

using PassRef = Ref<ISeasonPassEventController>;

/// How far a quest has come, by its own numbers.
class SeasonPassQuestProgressBarUIModel : public IProgressBarLabelModel {
public:
    /// `quest` is empty for one that has left its slot.
    explicit SeasonPassQuestProgressBarUIModel(const Ref<CurrentQuestModel>& quest) : _quest(quest) {}

    // Progress is a share of the objective: 0.4 of 25 gives 10. Rounding can fill the bar early,
    // as 0.96 of 10 also gives 10, so completion must be read from IsCompleted and not from these
    // amounts.
    double CurrentAmount() const override { return _quest ? Round(_quest->progress * MaxAmount()) : 0; }
    // Without a quest the bar stands at 0 of 1, which keeps the maximum above zero.
    double MaxAmount() const override { return _quest ? _quest->VisualObjective() : 1; }
    NumberToText NumberToTextMethod() const override { return NumberUtils::ToReadableValueNoDecimals; }

private:
    Ref<CurrentQuestModel> _quest;
};

/// The quest that a slot held when this was made.
class NewSeasonPassQuestWidgetUIModel : public IQuestWidgetUIModel, public SeasonPassUIModel {
public:
    static void Describe(Type<NewSeasonPassQuestWidgetUIModel>& type) {
        INJECT(_questSystem, _questsUIService, _assetProvider);
    }

    // The id and template are copied out of the slot because the slot can be given another quest
    // while this row is still shown. A click then still names the quest that the player saw.
    NewSeasonPassQuestWidgetUIModel(const PassRef& pass, const Ref<SeasonPassQuestSlot>& slot, std::string tierId)
        : SeasonPassUIModel(pass),
          _slot(slot),
          _questId(slot->QuestId()),
          _template(slot->StaticModel),
          _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }
    std::string QuestId() const override { return _questId; }
    Ref<Sprite> QuestIcon() const override { return _questsUIService->GetIcon(_questId); }
    std::string QuestDesc() const override { return _questsUIService->GetDescription(_questId); }
    Ref<Sprite> RewardIcon() const override { return _assetProvider->ProvideResourceByName("icon_ticket"); }
    // The amount is looked up by quest id, while the icon above is the same for each quest.
    int RewardAmount() const override { return ToInt(_questsUIService->GetRewardAmount(_questId)); }
    /// A slot is refilled at once, so no row waits.
    std::string CooldownText() const override { return {}; }
    bool CanNavigate() const override { return _template->showGoButton; }
    bool IsCompleted() const override { return _questSystem->IsQuestCompleted(_questId); }

    /// As on the ticket of the prizes' page.
    std::string TierPrice() const override {
        // The page model is made only to reach the ticket and is dropped afterwards. Going through
        // it means that a change in how tickets are priced applies here as well.
        const auto prizesPage = _container->Create<NewSeasonPassPrizesSubmenuUIModel>(_pass);
        return prizesPage->PassTicketModel(_tierId)->TicketTagModel()->Price();
    }

    // The track is checked before the quest, so a completed quest on a track that is not owned
    // still shows as LOCKED. Ownership is read on each call, so a purchase shows at the next
    // refresh.
    eState State() const override {
        if (!Pass().OwnsTracks(_slot->IsPremium, _slot->IsElite)) {
            return eState::LOCKED;
        }
        return IsCompleted() ? eState::COMPLETED : eState::IN_PROGRESS;
    }

    Ref<IProgressBarLabelModel> ProgressBarModel() const override {
        // Progress is looked up again on each call and may be empty once the quest has left its
        // slot, which the bar model accepts.
        return New<SeasonPassQuestProgressBarUIModel>(_questSystem->FindQuestProgress(_questId));
    }

private:
    Inject<MarketQuestSystem> _questSystem;
    Inject<IQuestsUIService> _questsUIService;
    Inject<IAssetProvider> _assetProvider;
    Ref<SeasonPassQuestSlot> _slot;
    std::string _questId;
    Ref<MarketQuestStaticModel> _template;
    std::string _tierId;
};

class SeasonPassTierQuestsWidgetUIModel : public ITierQuestsWidgetUIModel, public SeasonPassUIModel {
public:
    static void Describe(Type<SeasonPassTierQuestsWidgetUIModel>& type) { INJECT(_questsService); }
    SeasonPassTierQuestsWidgetUIModel(const PassRef& pass, std::string tierId)
        : SeasonPassUIModel(pass), _tierId(std::move(tierId)) {}

    std::string TierId() const override { return _tierId; }

    // Rows keep the order of the slots. An invalid slot is skipped, so a tier can have fewer rows
    // than slots, or none.
    List<Ref<IQuestWidgetUIModel>> Quests() const override {
        List<Ref<IQuestWidgetUIModel>> quests;
        for (const Ref<SeasonPassQuestSlot>& slot : _questsService->QuestSlots()) {
            if (slot->IsValid() && PassTiers::Includes(_tierId, slot->IsPremium, slot->IsElite)) {
                quests.Add(_container->Create<NewSeasonPassQuestWidgetUIModel>(_pass, slot, _tierId));
            }
        }
        return quests;
    }

private:
    Inject<ISeasonPassQuestsService> _questsService;
    std::string _tierId;
};

} // namespace

// Both classes have injected fields, and the container creates them by type.
REGISTER(NewSeasonPassQuestWidgetUIModel);
REGISTER(SeasonPassTierQuestsWidgetUIModel);

Ref<ITierQuestsWidgetUIModel> NewSeasonPassQuestsSubmenuUIModel::TierQuestsModel(const std::string& tierId) const {
    return _container->Create<SeasonPassTierQuestsWidgetUIModel>(_pass, tierId);
}

} // namespace game
