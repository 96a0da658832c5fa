/*
 * Lets a developer add perks, reset them and go through the event's choice among perks, by way of
 * the perks system and the selection service. The fields are the input of the methods: `perkId`
 * for AddPerk, `tier` for GenerateSelection and `perkIndexToSelect` for SelectPerk. Results go to
 * the log. To make a choice, generate a selection first, read the list, set the index and then
 * select.
 */
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// A developer's handles on the perks of the managers event.
class PerksShortcuts : public Component {
public:
    static void Describe(Type<PerksShortcuts>& type);

    /// What `perkId` can name.
    List<std::string> GetPerks() const;

    void AddPerk();
    void AddAllPerk();
    void ListActivePerks();
    void ResetPerks() { _perksSystem->ResetPerks(); }

    // The choice among perks, as a reward of the event offers it.
    void GenerateSelection();
    void ListSelection();
    void SelectPerk();

private:
    Inject<IPerksSystem> _perksSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IPerkSelectionService> _selectionService;

    std::string perkId;
    int tier = 0;
    int perkIndexToSelect = 0;
};

DESCRIBE(PerksShortcuts) {
    INJECT(_perksSystem, _gameStaticModel, _selectionService);
    FIELDS(perkId, tier, perkIndexToSelect);
    METHODS(AddPerk, AddAllPerk, ListActivePerks, ResetPerks, GenerateSelection, ListSelection, SelectPerk);
}

List<std::string> PerksShortcuts::GetPerks() const {
    // Gives an empty list as long as the perks system has not been injected.
    return _perksSystem ? _gameStaticModel->perks.Keys() : List<std::string>();
}

void PerksShortcuts::AddPerk() {
    // An empty id skips the lookup, and an id that finds no perk gives null. Either way nothing
    // happens.
    if (const Ref<IPerkController> perk = perkId.empty() ? nullptr : _perksSystem->Find(perkId)) {
        perk->AddAmount();
    }
}

void PerksShortcuts::AddAllPerk() {
    // Goes over all the system's perks, not just the active ones, and raises each by one
    // AddAmount.
    for (const Ref<IPerkController>& perk : _perksSystem->Perks()) {
        perk->AddAmount();
    }
}

void PerksShortcuts::ListActivePerks() {
    std::string lines = "#ACTIVE PERKS# >\n";
    for (const Ref<IPerkController>& perk : _perksSystem->ActivePerks()) {
        lines += fmt::format("{0} - Amount {1}\n", perk->Model()->Id(), perk->Model()->Amount());
    }
    Log::Info(lines);
}

void PerksShortcuts::GenerateSelection() {
    _selectionService->GenerateSelection(tier);
    // Logs the new selection at once, so the developer can see what there is before setting the
    // index.
    ListSelection();
}

void PerksShortcuts::ListSelection() {
    std::string lines = "#PERKS TO SELECT# >\n";
    for (const std::string& id : _selectionService->PerksToSelect()) {
        lines += " - " + id + "\n";
    }
    Log::Info(lines);
}

void PerksShortcuts::SelectPerk() {
    // The index goes to the service as entered, without a range check here.
    _selectionService->SelectPerk(perkIndexToSelect);
    // Shows the outcome, as the active perks with their amounts.
    ListActivePerks();
}

} // namespace game
