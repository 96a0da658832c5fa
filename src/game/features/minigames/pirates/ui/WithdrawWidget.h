#pragma once

#include "game/features/minigames/pirates/ui/PiratesUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class GalvoraButton;
class MapWidget;

/// Hears its button.
class IWithdrawWidgetEventsListener : public virtual Object {
public:
    virtual void OnWithdrawButtonClicked() = 0;
};

/// The run's loot, its safe points and its round, the button that takes the loot, and the map.
class WithdrawWidget : public BaseWidgetOf<IWithdrawWidgetUIModel, IWithdrawWidgetEventsListener> {
public:
    static void Describe(Type<WithdrawWidget>& type);

    void RefreshPoints();
    void RefreshRound();
    void RefreshWithdrawButton();
    void RefreshMap();
    void LoseRiskPoint();

    Node& RiskPointsTarget() const;
    Node& SafePointsTarget() const;

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Node> _riskPointsIcon;
    Ref<Label> _riskPointsLabel;
    Ref<Node> _safePointsIcon;
    Ref<Label> _safePointsLabel;
    Ref<Label> _roundLabel;
    Ref<GalvoraButton> _withdrawButton;
    Ref<MapWidget> _mapWidget;
};

} // namespace game
