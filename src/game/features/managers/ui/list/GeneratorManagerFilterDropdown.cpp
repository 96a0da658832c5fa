/*
 * Translates between a dropdown's number and a filter type, and passes the player's choice to a
 * listener.
 */
#include "game/features/managers/ui/list/GeneratorManagerFilterDropdown.h"

#include "engine/ui/controls/Dropdown.h"

namespace game {

DESCRIBE(GeneratorManagerFilterDropdown) {
    INJECT(_managersUIService);
    FIELDS(_dropdown);
}

void GeneratorManagerFilterDropdown::SetInitialFilter(eGeneratorManagerFilterType filterType) {
    // The enum's number is the option's index, so the options from the service have to be in the
    // enum's order.
    _dropdown->SetValueWithoutNotify(static_cast<int>(filterType));
}

eGeneratorManagerFilterType GeneratorManagerFilterDropdown::CurrentFilter() const {
    return static_cast<eGeneratorManagerFilterType>(_dropdown->Value());
}

void GeneratorManagerFilterDropdown::InitializeInternal() {
    // Options already there would shift the new ones away from their filter numbers.
    _dropdown->ClearOptions();
    _dropdown->AddOptions(_managersUIService->GetFilterDropdownOptions());
}

void GeneratorManagerFilterDropdown::SubscribeToEventsInternal() {
    Listen(_dropdown->onValueChanged, {this, &GeneratorManagerFilterDropdown::OnValueChanged});
}

void GeneratorManagerFilterDropdown::OnValueChanged() {
    if (_listener) {
        _listener->OnFilterSelected(CurrentFilter());
    }
}

} // namespace game
