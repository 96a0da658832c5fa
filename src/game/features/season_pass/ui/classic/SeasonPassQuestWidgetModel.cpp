/*
 * Turns the slots of the current season pass into card models and splits them between the two
 * lists of the quest page. The submenu model takes the slots from the quest service, wraps each
 * valid one in a widget model made by the container, and keeps those whose claimability matches
 * the list. A widget model holds references to the pass, the quest and its template and works out
 * its answers on each call, so the same model can answer differently later.
 */
#include "game/features/season_pass/ui/classic/SeasonPassQuestWidgetModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/store/InGameStaticModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/quests/ServerTimerDynamicModel.h"
#include "game/features/quests/ui/QuestsUIService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassConstants.h"
#include "game/features/season_pass/quests/ISeasonPassQuestsService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

/// The quest that a slot held when this was made.
class SeasonPassQuestWidgetModel : public ISeasonPassQuestWidgetModel {
public:
    static constexpr const char* TICKET_ICON = "icon_ticket";
    static constexpr const char* TICKET_MULTIPLIED_ICON = "icon_x2tickets";

    static void Describe(Type<SeasonPassQuestWidgetModel>& type) {
        INJECT(_serverTime, _questSystem, _questsHelper, _questsUIService, _assetProvider, _staticModel);
    }

    // The slot's two flags are copied, but ownership is not: CanBeClaimed asks the pass with them
    // each time, so a change of ownership shows in this same model.
    SeasonPassQuestWidgetModel(const Ref<SeasonPassEventModel>& pass, const SeasonPassQuestSlot& slot)
        : _pass(pass),
          _quest(slot.DynamicModel),
          _template(slot.StaticModel),
          _isPremium(slot.IsPremium),
          _isElite(slot.IsElite) {}

    std::string Id() const override { return _quest->id; }
    std::string TemplateId() const override { return _template->id; }
    Ref<Sprite> Icon() const override { return _assetProvider->ProvideResourceByName(_template->icon); }
    std::string Description() const override { return _questsUIService->GetDescription(Id()); }
    float Progress() const override { return _quest->GetProgress(0); }
    std::string VisualProgress() const override { return _quest->GetVisualProgress(0); }
    bool HasExpired() const override { return _questsHelper->HasExpired(Id()); }

    eState State() const override {
        // Ownership is tested before completion, so a finished quest in a slot that the pass does
        // not own still counts as LOCKED.
        if (!CanBeClaimed()) {
            return eState::LOCKED;
        }
        return _questSystem->IsQuestCompleted(Id()) ? eState::COMPLETED : eState::IN_PROGRESS;
    }

    int SlotIndex() const override {
        const int index =
            _questSystem->GetActiveQuests(QuestConstants::TEMPORARY_QUEST_GROUP).FindIndex([this](const auto& quest) {
                // Places in the group may be null, hence the test before the id is read. They
                // still count towards the index: in [null, A, B], quest B has index 2.
                return quest && quest->currentQuestId == Id();
            });
        if (index < 0) {
            Debug::LogError("ERROR - no se ha encontrado slot index para quest " + Id());
        }
        // The -1 is returned even after the error is logged, so a caller has to test for it before
        // using the result as an index.
        return index;
    }

    int ActiveRemainingTime() const override {
        const Ref<ServerTimerDynamicModel> timer = _questsHelper->GetTimer(Id());
        // With an end of 1000 and a server time of 940 the result is 60; at 1010 it is 0 and not
        // -10. A quest without a timer also gives 0, so 0 alone does not tell the two cases apart.
        return timer ? std::max(timer->endTimestamp - _serverTime->GetServerTimestamp(), 0) : 0;
    }

    bool CanBeClaimed() const override { return _pass->OwnsQuests(_isPremium, _isElite); }
    int RewardQuantity() const override { return _template->GetClientResourceRewardAmount(0); }
    bool HasMultiplier() const override { return _pass->HasSeasonPointsMultiplierActive; }
    Ref<Sprite> RewardIcon() const override {
        // The multiplier changes the icon and not the number: RewardQuantity stays at the
        // template's amount.
        return _assetProvider->ProvideResourceByName(HasMultiplier() ? TICKET_MULTIPLIED_ICON : TICKET_ICON);
    }
    std::string RemovePrice() const override {
        return std::to_string(_staticModel->GetInGame(SeasonPassConstants::SKIP_TEMPORARY_QUEST_INGAME)->amount);
    }

    bool ShowGoButton() const override { return _template->showGoButton; }
    std::string NavigationType() const override { return _template->navigationType; }
    std::string NavigationId() const override { return _template->navigationId; }

private:
    Inject<ServerTimeController> _serverTime;
    Inject<MarketQuestSystem> _questSystem;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<IQuestsUIService> _questsUIService;
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketGameStaticModel> _staticModel;

    Ref<SeasonPassEventModel> _pass;
    Ref<MarketQuestDynamicModel> _quest;
    Ref<MarketQuestStaticModel> _template;
    bool _isPremium;
    bool _isElite;
};

} // namespace

REGISTER(SeasonPassQuestWidgetModel);

DESCRIBE(SeasonPassQuestSubMenuModel) {
    INJECT(_container, _questsService, _seasonPassSystem);
}

std::string SeasonPassQuestSubMenuModel::PremiumDescription() const {
    const int slots = _seasonPassSystem->GetCurrentSeasonPass()->Model()->StaticModel()->premiumQuestSlots.Count();
    return slots > 0 ? Localization::GetFormatted("UI_GET_PREMIUM_SLOTS_DESC", slots) : std::string();
}

List<Ref<ISeasonPassQuestWidgetModel>> SeasonPassQuestSubMenuModel::Quests(bool canBeClaimed) const {
    const Ref<SeasonPassEventModel> pass = _seasonPassSystem->GetCurrentSeasonPass()->Model();
    List<Ref<ISeasonPassQuestWidgetModel>> quests;
    for (const Ref<SeasonPassQuestSlot>& slot : _questsService->QuestSlots()) {
        if (slot->IsValid()) {
            quests.Add(_container->Create<SeasonPassQuestWidgetModel>(pass, *slot));
        }
    }
    // Models are made for the valid slots first, because the test is a method of the model.
    // Quests(true) and Quests(false) split those slots without overlap while ownership stays the
    // same, and each call makes new models.
    return quests.Where([&](const auto& quest) { return quest->CanBeClaimed() == canBeClaimed; });
}

} // namespace game
