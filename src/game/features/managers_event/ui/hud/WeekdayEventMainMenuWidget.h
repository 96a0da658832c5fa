#pragma once

#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidgetUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class UIVisibilityAnimationBase;
class WeekdayComboWidget;

/// The managers event's card on the HUD: a countdown until it starts, and then the way to its next reward. A hidden
/// card leaves its place in the column to others.
class WeekdayEventMainMenuWidget : public WidgetWithStates<IWeekdayEventMainMenuWidgetUIModel> {
public:
    static void Describe(Type<WeekdayEventMainMenuWidget>& type);

    enum class eState { ACTIVE, INACTIVE };

    void Show();
    void Hide();
    void ShowInstantly();
    void HideInstantly();

    /// Where flying points land.
    Node& ParticlePivot() const { return *_particlePivot; }
    /// Pops up the points that have landed. A hidden card ignores them.
    void AddProgress(int amount);

protected:
    void InitializeInternal() override;
    void DisposeInternal() override;
    void RefreshInternal() override;
    void OnEnable() override;

private:
    Ref<UIVisibilityAnimationBase> _visibilityAnimation;
    Ref<WeekdayComboWidget> _comboWidget;
    Ref<Node> _particlePivot;
    bool _isVisible = false;
};

ENUM_NAMES(WeekdayEventMainMenuWidget::eState, ACTIVE, INACTIVE);

} // namespace game
