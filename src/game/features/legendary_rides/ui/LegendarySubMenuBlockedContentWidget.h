#pragma once

#include "game/features/legendary_rides/ui/LegendaryAssignWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class MarketButton;

class ILegendarySubMenuBlockedContentEventListener : public virtual Object {
public:
    virtual void OnSearchButtonClicked() = 0;
};

/// Covers the page on an event's island, and while the first slot, which is its model, is locked.
class LegendarySubMenuBlockedContentWidget
    : public BaseWidgetOf<ILegendaryAssignSlotWidgetUIModel, ILegendarySubMenuBlockedContentEventListener> {
public:
    static void Describe(Type<LegendarySubMenuBlockedContentWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Label> _descLabel;
    Ref<Image> _icon;
    Ref<MarketButton> _marketButton;
    Ref<Node> _blockedByEventContent;
    Ref<Node> _blockedInfoTab;
    Ref<Node> _blockedInfoContent;
};

} // namespace game
