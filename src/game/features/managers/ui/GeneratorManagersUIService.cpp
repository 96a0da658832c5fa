/*
 * Answers what the menus ask about managers: it turns ids into names, sprites, bonus texts, ride
 * facts and badge counts, and carries out level-ups. Lookups go through FindManager for the person
 * and FindRide for the ride, with static data as a fallback for rides on islands not yet reached.
 * A level-up either goes through, raises the event and may open a menu, or leads to a purchase
 * menu whose callback tries again. The service keeps no game state itself: seen marks live in the
 * device preferences, the rest in the injected systems.
 */
#include "engine/core/locale/Localization.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/ui/GeneratorManagerWidgetModel.h"
#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/features/store/ui/PurchaseResourcesMenu.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/utils/NumberUtils.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

// Despite its ending, the key being present means the manager has been seen. Changing its form
// would make hired managers count as unseen again, as the old marks would no longer be found.
std::string SeenKey(const IGeneratorManagerModel& manager) {
    return manager.StaticModel()->Id() + "_UNSEEN_KEY";
}

// Locked managers are never unseen, so a badge starts counting a manager at the hiring. Only the
// presence of the key is tested, not the number stored under it.
bool IsUnseen(const IGeneratorManagerModel& manager) {
    return manager.IsUnlocked() && !platform::Preferences::HasKey(SeenKey(manager));
}

// Compares enum values, so the id of the rarity's static model must be one that
// ToGeneratorManagerRarity can convert.
bool IsOfRarity(const IGeneratorManagerModel& manager, eGeneratorManagerRarity rarity) {
    return GeneratorManagerRarityUtils::ToGeneratorManagerRarity(manager.RarityStaticModel()->Id()) == rarity;
}

class GeneratorManagerHiredMenuModel : public IGeneratorManagerHiredMenuModel, public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    Ref<Sprite> Icon() const override { return _service->GetManagerIcon(_id); }
    std::string Name() const override { return _service->GetManagerName(_id); }
    // For a manager without a ride this is the icon of the bonus, and RideName is then empty.
    Ref<Sprite> RideIcon() const override { return _service->GetGeneratorIcon(_id); }
    std::string RideName() const override { return _service->GetRideName(_id); }
    bool NeedsToShowAutomation() const override { return _service->UnlocksAutomationOnCurrentLevel(_id); }

    // Joins the multiplier and what it applies to: a total bonus of 0.5 is passed as "x1.50".
    // GetEarnerName is used rather than GetRideName so that a manager without a ride still gets a
    // complete sentence.
    std::string Description() const override {
        const std::string bonus = _service->FormatBonusAsMultiplier(_useCases->GetCurrentTotalBonus(_id));
        return Localization::GetFormatted("UI_GENERATOR_MANAGER_BONUS_DESC_2", bonus, _service->GetEarnerName(_id));
    }
};

class GeneratorManagersUIService : public IGeneratorManagersUIService {
public:
    static void Describe(Type<GeneratorManagersUIService>& type) {
        // Each Inject field at the end of the class is named here. Keep the two lists in step when
        // adding a dependency.
        INJECT(_container, _uiSystem, _useCases, _managersSystem, _assetProvider, _settings, _marketSystem,
               _currenciesSystem, _staticModel, _vaultUseCases, _tutorialSystem);
    }

    Ref<IGeneratorManagerWidgetModel> GetGeneratorManagerModel(const std::string& managerId) override {
        return _container->Create<GeneratorManagerWidgetModel>(managerId);
    }

    Ref<IGeneratorManagerHiredMenuModel> GetGeneratorManagerHireMenuModel(const std::string& managerId) override {
        return _container->Create<GeneratorManagerHiredMenuModel>(managerId);
    }

    // Also serves as the callback of the purchase menu, so it checks the conditions afresh on each
    // call. If something is still lacking after a purchase, the offer opens again with the
    // remaining shortage.
    void LevelUpGeneratorManager(const std::string& managerId) override {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        if (!_useCases->CanLevelUp(managerId)) {
            OfferWhatIsMissing(*manager);
            return;
        }
        _useCases->LevelUpManager(managerId);
        // Raised after the level has changed and before a menu opens, so listeners that read the
        // manager find the new level.
        onManagerLeveledUp.Invoke(managerId);
        // The level is read after the promotion, so 1 means the manager has just been hired. This
        // case goes first: a hiring that also unlocks automation opens only the hire menu, whose
        // model reports it through NeedsToShowAutomation.
        if (manager->Level() == 1) {
            _uiSystem->ShowGeneratorManagerHireMenu(managerId);
        } else if (UnlocksAutomationOnCurrentLevel(managerId)) {
            _uiSystem->ShowGeneratorManagerAutomatizationMenu(managerId);
        }
    }

    // The key is built from the id alone, without looking up the manager: MANAGER_MAXIMUS_JR gives
    // MANAGER_MAXIMUS_JR_NAME, searched under MANAGERS.
    std::string GetManagerName(const std::string& managerId) const override {
        return Localization::Get(ToUpper(managerId) + "_NAME", "MANAGERS");
    }

    Ref<Sprite> GetManagerIcon(const std::string& managerId) const override {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        return manager ? _assetProvider->ProvideResourceByName(manager->StaticModel()->Icon()) : nullptr;
    }

    Ref<Sprite> GetManagerPortrait(const std::string& managerId) const override {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        if (!manager) {
            return nullptr;
        }
        // The legendary manager has a portrait with a fixed name. For the others it derives from
        // the icon's name: an icon "bob" leads to "icon_bob_portrait".
        return _assetProvider->ProvideResourceByName(managerId == LEGENDARY_MANAGER_ID
                                                         ? "icon_season_pass_manager_01"
                                                         : "icon_" + manager->StaticModel()->Icon() + "_portrait");
    }

    // The icon belongs to the rarity, so managers of the same rarity share it. An unknown manager
    // or a rarity without settings gives no sprite.
    Ref<Sprite> GetTokenIcon(const std::string& managerId) const override {
        const Ref<GeneratorManagerRaritySettings> rarity = GetRaritySettings(managerId);
        return rarity ? rarity->FragmentIcon : nullptr;
    }

    Ref<GeneratorManagerRaritySettings> GetRaritySettings(const std::string& managerId) const override {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        return manager ? _settings->GetRaritySettings(manager->StaticModel()->Rarity()) : nullptr;
    }

    std::string GetBonusName(const std::string& managerId) const override { return BonusText(managerId, "_NAME"); }
    std::string GetBonusDesc(const std::string& managerId) const override { return BonusText(managerId, "_DESC"); }

    Ref<Sprite> GetIndependentBonusIcon(const std::string& managerId) const override {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        // An empty icon name is a valid case and ends here, so the asset provider is not asked for
        // a sprite without a name.
        if (!manager || manager->StaticModel()->BonusIcon().empty()) {
            return nullptr;
        }
        return _assetProvider->ProvideResourceByName(manager->StaticModel()->BonusIcon());
    }

    std::string FormatBonusAsPercentage(float bonusValue) const override {
        // Only zero and above get a plus here; a negative number brings its own minus sign. The
        // fraction is scaled first, so 0.5 is formatted as 50 and -0.25 as -25.
        return (bonusValue < 0 ? "" : "+") + NumberUtils::ToReadableValue(bonusValue * 100) + "%";
    }

    std::string FormatBonusAsMultiplier(float bonusValue) const override {
        // The bonus is what comes on top of the normal earnings, hence the 1: no bonus is a factor
        // of 1, and a bonus of 2 is a factor of 3.
        return "x" + NumberUtils::ToReadableValue(bonusValue + 1);
    }

    // Counts rides on unreached islands too, because the lookup falls back to static data. A true
    // here therefore does not promise that GetGeneratorAssociated finds a controller.
    bool HasGeneratorAssociated(const std::string& managerId) const override {
        return static_cast<bool>(GetGeneratorStaticModelForManager(managerId));
    }

    std::string GetRideName(const std::string& managerId) const override {
        const std::string rideId = ShownRideId(managerId);
        // Without a ride the empty id is returned as the name, which avoids a lookup with an empty
        // key.
        return rideId.empty() ? rideId : Localization::Get(rideId, "SHOPS");
    }

    std::string GetEarnerName(const std::string& managerId) const override {
        return HasGeneratorAssociated(managerId) ? GetRideName(managerId) : Localization::Get("UI_MANAGER_EVERY_RIDE");
    }

    Ref<Sprite> GetGeneratorIcon(const std::string& managerId) const override {
        const std::string rideId = ShownRideId(managerId);
        // Sprite names are in lower case while ride ids may not be: a shown id of "WHEEL" gives
        // "icon_wheel".
        return rideId.empty() ? GetIndependentBonusIcon(managerId)
                              : _assetProvider->ProvideResourceByName("icon_" + ToLower(rideId));
    }

    // True if a ride on the current island names this manager, or if the manager has no ride at
    // all. A manager whose ride is known but stands elsewhere gives false.
    bool CanBeUsedInCurrentIsland(const std::string& managerId) const override {
        for (const auto& [id, generator] : _marketSystem->CurrentIslandModel()->generatorControllers) {
            if (generator->Model()->StaticModel()->generator_manager_associated == managerId) {
                return true;
            }
        }
        return !HasGeneratorAssociated(managerId);
    }

    Ref<GeneratorControllerCommon> GetGeneratorAssociated(const std::string& managerId) const override {
        const Ref<GeneratorStaticModelCommon> ride = GetGeneratorStaticModelForManager(managerId);
        // Searches by the ride's real id, not by the override that serves its name and icon.
        return ride ? _marketSystem->FindController(ride->id).As<GeneratorControllerCommon>() : nullptr;
    }

    int GetManagerAutomationUnlockLevel(const std::string& managerId) const override {
        const Ref<GeneratorModelBase> ride = FindRide(managerId);
        // The level is asked for the island of the ride that FindRide chose, so it can change when
        // the player moves to another island where this manager also has a ride.
        return ride ? _vaultUseCases->GetLevelNeededForAutomation(managerId, *ride->island) : -1;
    }

    bool CanBeAutomated(const std::string& managerId) const override {
        const int level = GetManagerAutomationUnlockLevel(managerId);
        // Two kinds of "no" are ruled out: -1, for no ride on a reached island, fails the first
        // test, and the NeverAutomated marker is excluded by name because a comparison with zero
        // alone does not cover it.
        return level > 0 && level != GeneratorVaultUseCases::NeverAutomated;
    }

    bool HasAutomationUnlocked(const std::string& managerId) const override {
        // CanBeAutomated has to come first. With an unlock level of -1 the comparison below would
        // hold for a manager of level 0. With an unlock level of 5, level 4 gives false and level
        // 5 gives true.
        return CanBeAutomated(managerId) &&
               FindManager(managerId)->Level() >= GetManagerAutomationUnlockLevel(managerId);
    }

    // Concerns the level the manager has now, so after a promotion it tells whether that very
    // level brought automation. Without a controller for the ride the answer is false.
    bool UnlocksAutomationOnCurrentLevel(const std::string& managerId) const override {
        const Ref<GeneratorControllerCommon> ride = GetGeneratorAssociated(managerId);
        return ride && _vaultUseCases->UnlocksAutomationOnCurrentLevel(*ride);
    }

    bool IsManagerUnlockingAutomationOnNextLevel(const std::string& managerId) const override {
        const Ref<GeneratorControllerCommon> ride = GetGeneratorAssociated(managerId);
        return ride && _vaultUseCases->UnlocksAutomationOnNextLevel(*ride);
    }

    void SendHiredManagerAutomatizationTutorialEvent() override {
        // With no tutorials controller the event is dropped, not kept for later.
        if (const Ref<TutorialsController> tutorials = _tutorialSystem->Controller()) {
            tutorials->SendEventToController("Ui/GeneratorManagerHiredMenu/ShowAutomatization");
        }
    }

    List<std::string> GetFilterDropdownOptions() const override {
        // The order matches eGeneratorManagerFilterType, where LEVEL is 0 and RARITY is 3, so a
        // position in the list equals the enum's value. Reorder both together.
        return {Localization::Get("UI_LEVEL_FILTER"), Localization::Get("UI_BONUS_FILTER"),
                Localization::Get("UI_AFFINITY_FILTER"), Localization::Get("UI_RARITY_FILTER")};
    }

    int UnseenManagersCount() const override { return CountManagers(IsUnseen); }

    int UnseenManagersCount(eGeneratorManagerRarity rarity) const override {
        return CountManagers([&](const auto& manager) { return IsOfRarity(manager, rarity) && IsUnseen(manager); });
    }

    void MarkManagersAsSeen() override {
        for (const Ref<IGeneratorManagerController>& manager : _managersSystem->Managers()) {
            // Locked managers are skipped and get no key, so they still show up as unseen once
            // hired. Those already marked are not written again.
            if (IsUnseen(*manager->Model())) {
                platform::Preferences::SetInt(SeenKey(*manager->Model()), 1);
            }
        }
    }

    int UpgradeableManagersCount(eGeneratorManagerRarity rarity) const override {
        // Read once for the whole count. Each manager is compared with the full balance, not with
        // what earlier ones would leave: with 100 points, two managers who cost 60 each both
        // count.
        const double points = DiscoveryPoints();
        return CountManagers([&](const IGeneratorManagerModel& manager) {
            return IsOfRarity(manager, rarity) && manager.CanLevelUp() && manager.HasEnoughtFragmentsToLevelUp() &&
                   manager.DiscoveryPointsLevelUpCost() <= points &&
                   CanBeUsedInCurrentIsland(manager.StaticModel()->Id());
        });
    }

private:
    // The one place where an unknown id becomes an empty reference, which the getters above turn
    // into no sprite or an empty text.
    Ref<IGeneratorManagerModel> FindManager(const std::string& managerId) const {
        const Ref<IGeneratorManagerController> manager = _managersSystem->Find(managerId);
        return manager ? manager->Model() : nullptr;
    }

    int CountManagers(const std::function<bool(const IGeneratorManagerModel&)>& counts) const {
        int count = 0;
        for (const Ref<IGeneratorManagerController>& manager : _managersSystem->Managers()) {
            count += counts(*manager->Model()) ? 1 : 0;
        }
        return count;
    }

    double DiscoveryPoints() const {
        return _currenciesSystem->GetAmount(ResourceUtils::ToStaticId(eResource::DISCOVERY_POINTS));
    }

    // Lists only real shortages, so a resource the player has enough of does not enter the maps.
    // At a cost of 20 fragments with 15 owned, 5 are offered; at 500 points with 120 owned, 380
    // are.
    void OfferWhatIsMissing(const IGeneratorManagerModel& manager) {
        const std::string managerId = manager.StaticModel()->Id();
        Map<std::string, int> fragments;
        if (const int missing = ToInt(manager.FragmentsLevelUpCost()) - manager.Fragments(); missing > 0) {
            fragments.Set(managerId, missing);
        }
        Map<eResource, double> resources;
        if (const double missing = manager.DiscoveryPointsLevelUpCost() - DiscoveryPoints(); missing > 0) {
            resources.Set(eResource::DISCOVERY_POINTS, missing);
        }
        // The callback captures a copy of the id, not the reference to the manager, as it may run
        // long after this method has returned.
        _uiSystem->ShowPurchasesResourcesMenu(fragments, resources, false,
                                              {this, [this, managerId] { LevelUpGeneratorManager(managerId); }});
        // Follows the call that shows the purchase menu, since the warning is set on that menu.
        if (IsOfRarity(manager, eGeneratorManagerRarity::EVENT)) {
            _uiSystem->GetMenu<PurchaseResourcesMenu>().WarnOfEventEnd();
        }
    }

    // The name and description share the bonus id and differ only in the ending of the key, so
    // managers with the same bonus share both texts.
    std::string BonusText(const std::string& managerId, const char* keyEnding) const {
        const Ref<IGeneratorManagerModel> manager = FindManager(managerId);
        return manager ? Localization::Get(manager->BonusId() + keyEnding, "BONUSES") : std::string();
    }

    /// The id under which the manager's ride has its name and icon; empty without a ride.
    std::string ShownRideId(const std::string& managerId) const {
        const Ref<GeneratorStaticModelCommon> ride = GetGeneratorStaticModelForManager(managerId);
        if (!ride) {
            return {};
        }
        // An override replaces the id for display only. The name and the icon both come through
        // here, so they cannot disagree about which ride is shown.
        return ride->override_id.empty() ? ride->id : ride->override_id;
    }

    /// A manager may have rides on several islands. That of the island around the player comes first.
    Ref<GeneratorModelBase> FindRide(const std::string& managerId) const {
        // The order decides which ride represents a manager who has several: the current island,
        // then the last unlocked regular island, then the last unlocked event island.
        for (const std::string& islandId :
             {_marketSystem->CurrentIslandModel()->id, _marketSystem->GetLastNonEventIslandUnlockedId(),
              _marketSystem->GetLastEventIslandUnlockedId()}) {
            if (const Ref<GeneratorModelBase> ride = FindRide(managerId, islandId)) {
                return ride;
            }
        }
        // Goes through the islands of the market model, including those just tried. Repeating them
        // changes nothing, as they had no match.
        for (const std::string& islandId : _marketSystem->Model()->islands.Keys()) {
            if (const Ref<GeneratorModelBase> ride = FindRide(managerId, islandId)) {
                return ride;
            }
        }
        return nullptr;
    }

    Ref<GeneratorModelBase> FindRide(const std::string& managerId, const std::string& islandId) const {
        // The island's model is requested only once the player has reached it. An unreached island
        // gives no ride, just like an island without a match.
        return _marketSystem->HasReachedIsland(islandId)
                   ? _marketSystem->GetIslandModel(islandId)->shops.FindOrDefault([&](const auto& ride) {
                         return ride->StaticModel()->generator_manager_associated == managerId;
                     })
                   : nullptr;
    }

    // Prefers the ride the player has, so the island order of FindRide also settles the name and
    // icon. The static table comes second and lets a card name a ride whose island is still ahead.
    Ref<GeneratorStaticModelCommon> GetGeneratorStaticModelForManager(const std::string& managerId) const {
        if (const Ref<GeneratorModelBase> ride = FindRide(managerId)) {
            return ride->StaticModel().As<GeneratorStaticModelCommon>();
        }
        for (const auto& [id, ride] : _staticModel->generatorStaticModelsCommon) {
            if (ride->generator_manager_associated == managerId) {
                return ride;
            }
        }
        return nullptr;
    }

    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GeneratorManagersUseCases> _useCases;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<IAssetProvider> _assetProvider;
    Inject<GeneratorManagersUISettings> _settings;
    Inject<MarketSystem> _marketSystem;
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<GeneratorVaultUseCases> _vaultUseCases;
    Inject<TutorialSystem> _tutorialSystem;
};

} // namespace

// The class is local to this source file, so other code reaches it through the interface bound
// here.
REGISTER(GeneratorManagersUIService);
BIND_UI_SERVICE(IGeneratorManagersUIService, GeneratorManagersUIService);

} // namespace game
