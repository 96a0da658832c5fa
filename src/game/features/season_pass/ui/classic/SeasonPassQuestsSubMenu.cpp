/*
 * Fills the quest page from the submenu model and drives its three card pools. Initialization
 * prepares the pools and hands them the UI service as listener, which has to happen before Refresh
 * spawns cards. Refresh then puts the claimable quests into one of two alternative pools and the
 * rest into the locked pool, while Tick forwards the time to the pools, hidden or not.
 */
#include "engine/ui/graphics/Label.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/classic/SeasonPassQuestWidget.h"
#include "game/ui/submenus/SubMenu.h"

namespace game {

/// The quests that the player can work on, and below them those that wait for the pack.
class SeasonPassQuestsSubMenu : public SubMenu {
public:
    static void Describe(Type<SeasonPassQuestsSubMenu>& type);

    void Refresh() override {
        const Ref<ISeasonPassQuestSubMenuModel> model = _service->GetQuestSubMenuModel();
        // This flag picks which of the two alternative pools is shown and filled with the
        // available quests. The other is only hidden and is not given a new list.
        const bool sellsSlots = TestABUtils::SlotsPremium();
        _premiumSlotsLabel->SetText(model->PremiumDescription());
        _availablePool->GetNode().SetActive(sellsSlots);
        _availableControlPool->GetNode().SetActive(!sellsSlots);
        (sellsSlots ? _availablePool : _availableControlPool)->ShowWidgets(model->AvailableQuestsModels());
        _premiumLockedPool->ShowWidgets(model->PremimumQuestsModels());
        // Has to follow ShowWidgets, since the section's visibility depends on the cards that call
        // leaves in the pool.
        _premiumLockedPool->GetNode().SetActive(!_premiumLockedPool->Widgets().IsEmpty());
    }

    void Tick(float deltaTime) override {
        for (const Ref<SeasonPassQuestWidgetsPool>& pool : Pools()) {
            pool->Tick(deltaTime);
        }
    }

private:
    // Set-up, ticking and disposal all loop over this list, so a pool missing from it would get no
    // listener and no ticks.
    List<Ref<SeasonPassQuestWidgetsPool>> Pools() const {
        return {_availablePool, _availableControlPool, _premiumLockedPool};
    }

    void InitializeInternal() override {
        for (const Ref<SeasonPassQuestWidgetsPool>& pool : Pools()) {
            pool->Initialize();
            pool->SetListener(*_service);
        }
    }

    void DisposeInternal() override {
        for (const Ref<SeasonPassQuestWidgetsPool>& pool : Pools()) {
            pool->Dispose();
        }
    }

    // The cards listen from when they are spawned.
    void SubscribeToEventsInternal() override {}
    void UnSubscribeToEventsInternal() override {}

    Inject<ISeasonPassUIService> _service;
    Ref<Label> _premiumSlotsLabel;
    Ref<SeasonPassQuestWidgetsPool> _availablePool;
    Ref<SeasonPassQuestWidgetsPool> _availableControlPool;
    Ref<SeasonPassQuestWidgetsPool> _premiumLockedPool;
};

DESCRIBE(SeasonPassQuestsSubMenu) {
    INJECT(_service);
    FIELDS(_premiumSlotsLabel, _availablePool, _availableControlPool, _premiumLockedPool);
}

} // namespace game
