#pragma once

#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class CanvasGroup;
class Image;
class Label;
} // namespace engine

namespace game {

class MarketButton;

class IPerkCardWidgetEventsListener : public virtual Object {
public:
    virtual void OnPerkSelected(const std::string& perkId) = 0;
};

/// The look of the cards of one tier.
class PerkCardWidgetBaseState : public StateWidget<IPerkCardWidgetModel> {
public:
    static void Describe(Type<PerkCardWidgetBaseState>& type);

    std::string StateID() const override { return std::to_string(_tier); }
    void Refresh() override;

    void SetListener(const Ref<IPerkCardWidgetEventsListener>& listener) { _listener = listener; }
    MarketButton& CardButton() const;

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnCardClicked();

    Ref<MarketButton> _button;
    Ref<Image> _iconImage;
    Ref<Label> _descriptionLabel;
    int _tier = 1;

    // For a perk that is held several times. A layout may lack them.
    Ref<Node> _amountTab;
    Ref<Label> _amountLabel;
    Ref<Node> _multiCopyBackground;

    Weak<IPerkCardWidgetEventsListener> _listener;
};

/// A perk's card, in the look of its tier. Without a listener, a tap does nothing.
class PerkCardWidget : public WidgetWithStates<IPerkCardWidgetModel, IPerkCardWidgetEventsListener> {
public:
    static void Describe(Type<PerkCardWidget>& type);

    engine::CanvasGroup& CanvasGroup() const;

    bool Interactable() const;
    void SetInteractable(bool isInteractable);

protected:
    void SetListenerInternal(const Ref<IPerkCardWidgetEventsListener>& listener) override;
    void RefreshInternal() override;

private:
    List<Ref<PerkCardWidgetBaseState>> Looks() const;

    Ref<engine::CanvasGroup> _fadeGroup;
};

class PerkCardWidgetsPool : public WidgetPool<PerkCardWidget, IPerkCardWidgetModel, IPerkCardWidgetEventsListener> {};

} // namespace game
