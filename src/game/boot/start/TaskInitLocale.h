#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Switches to the language that the player last chose, or else to the device's. Once in a run.
class TaskInitLocale : public Task {
public:
    /// The preference that holds the name of the chosen `LanguageCode`.
    static constexpr const char* LastLanguageKey = "Galvora_lastLanguage";

private:
    void DoStart() override;
};

} // namespace game
