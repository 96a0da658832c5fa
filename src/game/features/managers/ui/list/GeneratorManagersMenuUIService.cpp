/*
 * Supplies the managers' menu with its models and carries out what its buttons and cards ask for.
 * The menu's model creates one for the list pages and one for the legendary page, and these query
 * the game's systems at each call instead of storing results. Lists of cards are filtered by lock
 * and rarity, then sorted, in one shared method. The service itself keeps no state: it passes
 * clicks and the order of managers on to the UI system.
 */
#include "game/features/managers/ui/list/GeneratorManagersMenuUIService.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/managers/GeneratorManagerStaticModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/info/GeneratorManagerInfoPopup.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class GeneratorManagersListSubMenuUIModel : public IGeneratorManagersListSubMenuUIModel {
public:
    static void Describe(Type<GeneratorManagersListSubMenuUIModel>& type) {
        INJECT(_container, _managersSystem, _marketSystem, _service);
    }

    Cards LockedManagers(eGeneratorManagerRarity rarity) const override { return GetManagers(false, rarity); }

    Cards AvailableManagersSorted(eGeneratorManagerRarity rarity,
                                  eGeneratorManagerFilterType filterType) const override {
        // The cards arrive sorted by state and island. LEVEL and BONUS sort them anew, highest
        // first, and any other filter, such as NONE, leaves that order as it is.
        Cards cards = GetManagers(true, rarity);
        if (filterType == eGeneratorManagerFilterType::LEVEL) {
            cards.SortByDescending([](const auto& card) { return card->Level(); });
        } else if (filterType == eGeneratorManagerFilterType::BONUS) {
            cards.SortByDescending([](const auto& card) { return card->Bonus(); });
        }
        return cards;
    }

    bool IsEventIsland() const override { return _marketSystem->IsCurrentIslandEventIsland(); }

private:
    Cards GetManagers(bool isUnlocked, eGeneratorManagerRarity rarity) const {
        Cards cards;
        for (const Ref<IGeneratorManagerController>& manager : _managersSystem->Managers()) {
            // The static model's rarity is matched against the enumerator's name, so renaming an
            // enumerator would leave its managers out of the lists unless the data changes too.
            if (manager->Model()->IsUnlocked() == isUnlocked &&
                manager->Model()->StaticModel()->Rarity() == EnumName(rarity)) {
                // Card models are made anew at each call, so two calls give different objects for
                // the same manager; compare them by Id.
                cards.Add(_container->Create<GeneratorManagerCardUIModel>(manager));
            }
        }
        // The lesser key is sorted first, and the next sort must be stable to keep it. Take A of
        // state 1 from this island, B of state 0 from elsewhere and C of state 0 from this island:
        // this line gives A, C, B, and the next gives C, B, A. Swapping the two lines would put
        // the island before the state.
        cards.SortByDescending([&](const auto& card) { return _service->CanBeUsedInCurrentIsland(card->Id()); });
        cards.SortBy([](const auto& card) { return card->State(); }); // Of one state, those of this island stay first.
        return cards;
    }

    Inject<Container> _container;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IGeneratorManagersUIService> _service;
};

class LegendaryManagerSubMenuUIModel : public ILegendaryManagerSubMenuUIModel {
public:
    static void Describe(Type<LegendaryManagerSubMenuUIModel>& type) {
        INJECT(_container, _marketSystem, _seasonPassSystem);
    }

    Ref<IGeneratorManagerCardUIModel> LegendaryManager() const override {
        // Made from a fixed id, where the cards of the lists are made from a controller; no search
        // through the managers is needed.
        return _container->Create<GeneratorManagerCardUIModel>(
            std::string(IGeneratorManagersUIService::LEGENDARY_MANAGER_ID));
    }

    bool IsSeasonPassActive() const override { return _seasonPassSystem->IsAnySeasonPassEventActive(); }
    bool IsEventIsland() const override { return _marketSystem->IsCurrentIslandEventIsland(); }

private:
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
};

// Holds no page models: each request creates one, and the caller's Ref keeps it.
class GeneratorManagersMenuUIModel : public IGeneratorManagersMenuUIModel {
public:
    static void Describe(Type<GeneratorManagersMenuUIModel>& type) {
        INJECT(_container, _eventQuests, _rotatingEvents);
    }

    Ref<IGeneratorManagersListSubMenuUIModel> ListSubMenuUIModel() const override {
        return _container->Create<GeneratorManagersListSubMenuUIModel>();
    }

    Ref<ILegendaryManagerSubMenuUIModel> LegendarySubMenuUIModel() const override {
        return _container->Create<LegendaryManagerSubMenuUIModel>();
    }

    bool IsEventTabEnabled() const override {
        // All three conditions must hold. They are checked from left to right, so the requirements
        // are asked about only while the event is active.
        return TestABUtils::CarnivalRevamp() && _eventQuests->IsEventActive() && _rotatingEvents->meetRequirements();
    }

private:
    Inject<Container> _container;
    Inject<IRotatingEventQuestsSystem> _eventQuests;
    Inject<RotatingEventsService> _rotatingEvents;
};

class GeneratorManagersMenuUIService : public IGeneratorManagersMenuUIService {
public:
    static void Describe(Type<GeneratorManagersMenuUIService>& type) { INJECT(_container, _uiSystem); }

    Ref<IGeneratorManagersMenuUIModel> GetMenuUIModel() override {
        return _container->Create<GeneratorManagersMenuUIModel>();
    }

    void SetManagersOrdered(const List<std::string>& managerIds) override {
        // The order goes straight to the info popup and is not kept here. A click on a card then
        // passes only that manager's id, so the page must have set its order beforehand.
        _uiSystem->GetMenu<GeneratorManagerInfoPopup>().SetManagersOrderList(managerIds);
    }

    void OnManagerCardClicked(const std::string& managerId) override {
        _uiSystem->Popups->ShowGeneratorManagerInfoPopup(managerId);
    }
    // The flag chooses between the two sets of packs: false for the regular ones, true for those
    // of the event.
    void OnBuyManagersButtonClicked() override { _uiSystem->ShowBuyManagersPackMenu(false); }
    void OnBuyEventManagersButtonClicked() override { _uiSystem->ShowBuyManagersPackMenu(true); }
    void OnGoToSeasonPassButtonClicked() override { _uiSystem->ShowSeasonPassMenu(); }

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace

REGISTER(GeneratorManagersListSubMenuUIModel);
REGISTER(LegendaryManagerSubMenuUIModel);
REGISTER(GeneratorManagersMenuUIModel);
REGISTER(GeneratorManagersMenuUIService);
// Users inject the interface, so the class can stay private to this file.
BIND_UI_SERVICE(IGeneratorManagersMenuUIService, GeneratorManagersMenuUIService);

} // namespace game
