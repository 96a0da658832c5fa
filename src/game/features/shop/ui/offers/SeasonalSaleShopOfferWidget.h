/*
 * Declares a season sale's banner, the listener for its button and the pool that supplies banners.
 * Layouts differ by season, so the pool works with a string key: it takes one from the sale's
 * model, and each layout states its own. The banner then reads its texts from the model it was
 * given.
 */
#pragma once

#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/ElementPool.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class ParallaxEffect;

class ISeasonalSaleShopOfferWidgetEventsListener : public virtual Object {
public:
    virtual void OnSeasonalSaleShopOfferButtonClicked() = 0;
};

/// The banner of one season's sale, with its discount and the time left.
class SeasonalSaleShopOfferWidget
    : public BaseWidgetOf<ISeasonalSaleShopOfferWidgetUIModel, ISeasonalSaleShopOfferWidgetEventsListener>,
      public IMultiTypePoolElement {
public:
    static void Describe(Type<SeasonalSaleShopOfferWidget>& type);

    // The layout's side of the key, whose other side is GetSceneObjectType in the pool below.
    std::string SceneObjectType() const override { return _seasonSaleId; }

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;

private:
    std::string _seasonSaleId; ///< The artwork that this layout has.
    Ref<Label> _timeLeftLabel;
    Ref<Label> _offValueLabel;
    Ref<GalvoraButton> _button;
    List<Ref<ParallaxEffect>> _patterns;
};

class SeasonalSaleShopOfferWidgetPool
    : public WidgetMultiTypePool<SeasonalSaleShopOfferWidget, ISeasonalSaleShopOfferWidgetUIModel,
                                 ISeasonalSaleShopOfferWidgetEventsListener> {
protected:
    // Two sales with different ids but the same visual id ask for the same layout.
    std::string GetSceneObjectType(const Ref<ISeasonalSaleShopOfferWidgetUIModel>& sale) const override {
        return sale->SeasonSaleVisualId();
    }
};

} // namespace game
