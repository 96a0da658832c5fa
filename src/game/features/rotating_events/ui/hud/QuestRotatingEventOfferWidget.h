/*
 * Declares a picture button that decides nothing itself: the model supplies the image, and the
 * listener decides what a click does.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class GalvoraButton;
class IQuestRotatingEventOfferWidgetUIModel;

/// Hears its button.
class IQuestRotatingEventOfferWidgetEventsListener : public virtual Object {
public:
    // Carries no data, so the listener has to find out which event is meant.
    virtual void OnQuestRotatingEventOfferButtonClicked() = 0;
};

/// The HUD's button to the event's pass.
class QuestRotatingEventOfferWidget
    : public BaseWidgetOf<IQuestRotatingEventOfferWidgetUIModel, IQuestRotatingEventOfferWidgetEventsListener> {
public:
    static void Describe(Type<QuestRotatingEventOfferWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<GalvoraButton> _button;
    // Shows the small sprite of the current event's ride.
    Ref<Image> _eventImage;
};

} // namespace game
