// Not built yet: what the HUD shows of a rotating event.

#include "game/features/rotating_events/ui/RotatingEventHudWidgets.h"

#include "engine/render/sprites/Sprite.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rotating_events/ui/RankingButtonWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

namespace {

// Text comes back empty, numbers as 0, lists empty and sprites and models as null. None of the
// answers depends on the ride, slot or level that is passed in.
class PendingQuestRelatedRotatingEventUIService : public IQuestRelatedRotatingEventUIService {
public:
    std::string GetCurrentEventTokenGeneratorId() const override { return {}; }
    std::string GetCurrentEventRewardId() const override { return {}; }
    std::string GetRideName(const std::string& rideId) const override { return {}; }
    int GetMaxTokenSlots() const override { return 0; }
    std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const override { return {}; }
    int GetSpecialRideLevel(const std::string& rideId) const override { return 0; }
    std::string GetRideDesc(const std::string& rideId) const override { return {}; }
    // This and the two sprite getters below give null for any ride, so a widget must check before
    // it draws.
    Ref<Sprite> GetEventRideSprite(const std::string& rideId) const override { return nullptr; }
    Ref<Sprite> GetEventRideSmallSprite(const std::string& rideId) const override { return nullptr; }
    Ref<Sprite> GetEventTokenSprite(const std::string& rideId) const override { return nullptr; }
    List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string&, int) const override {
        return {};
    }
    List<Ref<ISpecialRideSkinUIModel>> GetSpecialRideSkinUIModels(const std::string&, int, bool) const override {
        return {};
    }
    int GetUnclaimedQuestsAmount() const override { return 0; }
    // A null model means there is nothing to show. The board and the ranking button get the same
    // answer, so each caller needs its own null check.
    Ref<IQuestRotatingEventAccessUIModel> GetAccessUIModel() const override { return nullptr; }
    Ref<IQuestRotatingEventBoardWidgetUIModel> GetEventBoardUIModel() const override { return nullptr; }
    Ref<IRankingButtonUIModel> GetRankingButtonUIModel() const override { return nullptr; }
    void NavigateToQuest(const std::string& questId) override {}
    void TravelBackToRegularIsland() override {}
};

} // namespace

BIND_UI_SERVICE(IQuestRelatedRotatingEventUIService, PendingQuestRelatedRotatingEventUIService);

// This overload takes the page to open. It is separate from the one without arguments, so a change
// to one does not reach the other.
void GalvoraUISystem::ShowQuestRotatingEventHubMenu(eRotatingEventHubSubMenu subMenu) {}

REGISTER(QuestRotatingEventAccessWidget);
REGISTER(QuestRotatingEventMainMenuWidget);
REGISTER(QuestRotatingEventBoardWidget);
REGISTER(QuestRotatingEventOfferWidget);

// The node's active flag is the only state here. Show and Hide write it and this reads it back, so
// there is no second flag that could fall out of step.
bool QuestRotatingEventAccessWidget::IsVisible() const {
    return GetNode().IsActiveSelf();
}

// Shows the node without asking whether an event is running; that decision is the caller's.
void QuestRotatingEventAccessWidget::Show() {
    GetNode().SetActive(true);
}

void QuestRotatingEventAccessWidget::Hide() {
    GetNode().SetActive(false);
}

} // namespace game
