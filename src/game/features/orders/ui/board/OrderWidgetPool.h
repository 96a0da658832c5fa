#pragma once

#include "game/features/orders/ui/board/OrderWidget.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class HorizontalLayoutGroup;
} // namespace engine

namespace game {

/// The cards of the board, and what they do together. When some leave, the others slide to the middle.
class OrderWidgetPool : public WidgetPool<OrderWidget, IOrderWidgetUIModel, IOrderWidgetEventsListener> {
public:
    static void Describe(Type<OrderWidgetPool>& type);

    /// Redraws the cards of these orders and adds those that are missing. Others leave only by an animation.
    using WidgetPool::RefreshWidgets;
    void RefreshWidgets(const List<Ref<IOrderWidgetUIModel>>& orders);
    void RefreshVisibility(bool isFirstAppearance);

    void PlayTakeOrder(const std::string& orderId);
    Sequence PlayDiscardOrders();
    Sequence PlayClaimOrder(const std::string& orderId);
    Sequence PlayNewOrders();

protected:
    void SpawnWidgetInternal(OrderWidget& widget) override;

private:
    Ref<OrderWidget> FindCard(const std::string& orderId) const;
    Sequence DespawnAfter(const Sequence& leaving, const Ref<OrderWidget>& card);
    void TryCenterWidgets();

    float _showFrecuencyNewOrders = 0.08f;  ///< Seconds from one card to the next.
    float _showFrecuencyVisibility = 0.08f; ///< The same on their first appearance.
    Ref<HorizontalLayoutGroup> _layoutGroup;
    float _centerOrderAnimLength = 0.12f; ///< Seconds.
    Sequence _centerSequence;
};

} // namespace game
