/*
 * Declares the widgets that preview what a purchase gives, and the pool that serves them. The pool
 * asks a model for its preview id and a widget names its scene object type, so the two strings
 * must agree for a model to reach a widget that can show it.
 */
#pragma once

#include "game/features/store/ui/PurchaseConfirmationData.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IPurchasePreviewWidgetEventsListener : public virtual Object {};

/// Shows one thing that a purchase gives.
class PurchasePreviewWidget : public BaseWidgetOf<IPurchasePreviewWidgetUIModel, IPurchasePreviewWidgetEventsListener>,
                              public IMultiTypePoolElement {};

/// A picture over a line with an icon.
class CommonPurchasePreviewWidget : public PurchasePreviewWidget {
public:
    static void Describe(Type<CommonPurchasePreviewWidget>& type);

    // Models that return this id must implement the interface that `RefreshInternal` casts to.
    std::string SceneObjectType() const override { return CommonPurchasePreviewWidgetUIModel::Id; }

protected:
    void RefreshInternal() override;

private:
    Ref<Image> _previewImage;
    Ref<Image> _titleImage;
    Ref<Label> _titleLabel;
};

class PurchasePreviewWidgetPool : public WidgetMultiTypePool<PurchasePreviewWidget, IPurchasePreviewWidgetUIModel,
                                                             IPurchasePreviewWidgetEventsListener> {
protected:
    // Takes the type from the model itself, so a new kind of preview needs no change here.
    std::string GetSceneObjectType(const Ref<IPurchasePreviewWidgetUIModel>& model) const override {
        return model->PreviewId();
    }
};

} // namespace game
