#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

class MarketButton;
class RotatingEventsService;

/// The player's place in the event's ranking.
class IRankingButtonUIModel : public virtual Object {
public:
    virtual int LocalPosition() const = 0;
};

/// Hears its button.
class IRankingButtonEventsListener : public virtual Object {
public:
    virtual void OnRankingButtonClicked() = 0;
};

/// 0 outside a quest event.
class RankingButtonWidgetUIModel : public IRankingButtonUIModel {
public:
    static void Describe(Type<RankingButtonWidgetUIModel>& type);

    int LocalPosition() const override;

private:
    Inject<RotatingEventsService> _rotatingEventsService;
};

/// The HUD's way to the event's ranking.
class RankingButtonWidget : public BaseWidgetOf<IRankingButtonUIModel, IRankingButtonEventsListener> {
public:
    static void Describe(Type<RankingButtonWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Label> _positionLabel;
    Ref<MarketButton> _button;
};

} // namespace game
