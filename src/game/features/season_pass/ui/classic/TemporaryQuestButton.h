/*
 * Declares a menu button that shows the season pass countdown and switches between two tabs
 * depending on an alert condition.
 */
#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraUISystem;
class ISeasonPassEventSystem;
class ISeasonPassUIService;
class SeasonPassAlertCondition;

/// The older design's button for the season pass.
class TemporaryQuestButton : public MarketButton {
public:
    static void Describe(Type<TemporaryQuestButton>& type);

    // Pair each call with UnSuscribeToEvents, since every call adds the click handler again.
    void SuscribeToEvents();
    void UnSuscribeToEvents();
    void Refresh();

private:
    void OnClicked();

    Inject<GalvoraUISystem> _uiSystem;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<ISeasonPassUIService> _seasonPassUIService;
    Ref<Label> _timeLabel;
    Ref<SeasonPassAlertCondition> _alertcondition;
    Ref<Node> _timerDefaultTab;
    Ref<Node> _timerClaimTab;
};

} // namespace game
