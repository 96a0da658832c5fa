/*
 * Declares a row for one booster group and the listener that hears of its end. The owner gives the
 * row a listener and a group, then refreshes it again and again to keep the countdown moving.
 */
#pragma once

#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class DraftBoosterSystem;

class IDraftBoosterSummaryWidgetEventsListener : public virtual Object {
public:
    virtual void OnBoosterEnd() = 0;
};

/// One running multiplier and its time.
class DraftBoosterSummaryWidget
    : public BaseWidgetOf<DraftBoosterGroupModel, IDraftBoosterSummaryWidgetEventsListener> {
public:
    static constexpr const char* MULTIPLIER_TEMPLATE = "{0}x";

    static void Describe(Type<DraftBoosterSummaryWidget>& type);

    // Writes only the label, so it also works for a multiplier that has no group behind it.
    void SetMultiplier(float multiplier);

protected:
    void RefreshInternal() override;
    // Clears the model, so that a disposed row does not hold on to its last group.
    void DisposeInternal() override { SetData(nullptr); }

private:
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Ref<Label> _valueLabel;
    Ref<Label> _remainingTimeLabel;
};

} // namespace game
