#pragma once

// How the widgets of cheats read and fill their controls.

#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/Dropdown.h"
#include "engine/ui/controls/InputField.h"
#include "game/Game.h"

namespace game {

/// 0 for a text that is no whole number.
inline int IntegerOf(const InputField& field) {
    return ParseInt(field.Text()).value_or(0);
}

inline std::optional<std::string> SelectedText(const Dropdown& dropdown) {
    const List<std::string>& options = dropdown.Options();
    return options.HasIndex(dropdown.Value()) ? std::optional(options[dropdown.Value()]) : std::nullopt;
}

/// The first of them is then selected.
inline void Refill(Dropdown& dropdown, const List<std::string>& options) {
    dropdown.ClearOptions();
    dropdown.AddOptions(options);
}

} // namespace game
