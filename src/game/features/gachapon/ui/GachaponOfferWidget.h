#pragma once

#include "game/features/gachapon/ui/GachaponOfferUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

class IGachaponOfferWidgetListener : public virtual Object {
public:
    virtual void OnOfferWidgetClicked(const std::string& offerId) = 0;
};

/// An offer's card, which is gone once the offer has been taken.
class GachaponOfferWidget : public BaseWidgetOf<IGachaponOfferUIModel, IGachaponOfferWidgetListener> {
public:
    static void Describe(Type<GachaponOfferWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _descLabel;
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _purchaseButton;
};

} // namespace game
