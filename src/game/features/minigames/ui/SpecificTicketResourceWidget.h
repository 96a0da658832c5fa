/*
 * Declares a model for one ticket resource and the widget that displays it. The widget takes the
 * general resource interface, so it can show other resources' models as well.
 */
#pragma once

#include "game/park/currencies/eResource.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

/// The tickets of one minigame that the player holds.
class SpecificTicketResourceUIModel : public IResourceUIModel {
public:
    static void Describe(Type<SpecificTicketResourceUIModel>& type);

    explicit SpecificTicketResourceUIModel(eResource resource);

    eResource Resource() const override { return _resource; }
    Ref<Sprite> Icon() const override;
    Ref<Sprite> BigIcon() const override;
    double Amount() const override;

private:
    Inject<IResourcesUIService> _resourcesUIService;
    // Fixed at construction; it decides the icons, the amount and the way the amount is read.
    eResource _resource;
};

/// The count of a minigame's own tickets.
class SpecificTicketResourceWidget : public BaseWidgetOf<IResourceUIModel> {
public:
    static void Describe(Type<SpecificTicketResourceWidget>& type);

    // Gives the image's node by reference, so the image must be set.
    Node& TicketIcon() const;

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _ticketImage;
    Ref<Label> _amountLabel;
    Color _enoughTicketsColor;
    Color _notEnoughTicketsColor;
};

} // namespace game
