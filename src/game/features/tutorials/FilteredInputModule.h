#pragma once

#include "engine/ui/events/EventSystem.h"
#include "game/Game.h"

namespace game {

class RestartManager;

struct InputConstants {
    static constexpr std::nullopt_t NO_FILTER = std::nullopt;
    /// No control bears this name.
    static constexpr const char* LOCK_ALL_FILTER = "PERRITO_BONITO_123";
    static constexpr const char* BACK_BUTTON_NAME = "BackButton";
};

/// Holds the player to the control of one name. There is a single filter: whoever sets it last wins.
class FilteredInputModule : public InputModule {
public:
    static void Describe(Type<FilteredInputModule>& type);

    void Lock() { clickableObject = InputConstants::LOCK_ALL_FILTER; }
    void Unlock() { clickableObject = InputConstants::NO_FILTER; }
    /// Also forgets the exceptions and the callbacks.
    void ClearFilter();
    bool IsFilterEnabled() const { return clickableObject && !clickableObject->empty(); }

    /// `withCallback` tells whether a click on it would be the awaited one.
    bool IsClickable(const Ref<Node>& target, bool pressed, bool released, bool& withCallback) const;

    bool Allows(const Node& target, Step step) const override;
    void HandleClick(const Ref<Node>& target, const Action<>& deliver) override;

    std::optional<std::string> clickableObject;
    List<std::string> clickableWithoutCallbackObjects; ///< These may be clicked too, but do not count.
    Action<> onTouchUnhandled;
    Action<> onTouchHandled;

private:
    bool IsAwaited(const Node& target) const;

    Inject<RestartManager> _restartManager;
};

} // namespace game
