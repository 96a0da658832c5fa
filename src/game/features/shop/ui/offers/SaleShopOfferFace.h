#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IInAppOfferPreviewWidgetEventsListener;
class IInAppOfferPreviewWidgetUIModel;
class ISaleShopOfferUIModel;
class InAppOfferPreviewWidgetPool;

/// What the cards of the weekend's sale and of a sale of several packs have in common: a head, and one pack below it.
class SaleShopOfferFace : public BaseWidget {
public:
    static constexpr int ItemsWithoutScrolling = 4;

    static void Describe(Type<SaleShopOfferFace>& type);

    void SetListener(const Ref<IInAppOfferPreviewWidgetEventsListener>& listener);
    void ShowSale(const ISaleShopOfferUIModel& sale);
    void ShowTimeLeft(int seconds);

    /// Answers whether that pack can still be bought.
    bool ShowPack(const Ref<IInAppOfferPreviewWidgetUIModel>& pack);

private:
    Ref<Image> _offerImage;
    Ref<Label> _titleLabel;
    Ref<Label> _timeLeftLabel;
    Ref<InAppOfferPreviewWidgetPool> _inAppOfferPreviewWidgetPool;
};

} // namespace game
