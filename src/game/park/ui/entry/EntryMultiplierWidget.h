#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

class ButtonPriceReactive;
class IEntryInfoSubMenuUIModel;
class MarketButton;
class MarketToggleButton;

/// The levels that one press buys for every lane.
enum class eEntryMultipliers { x1 = 1, x5 = 5, x10 = 10, x20 = 20 };
ENUM_NAMES(eEntryMultipliers, x1, x5, x10, x20);

class IEntryMultiplierListener : public virtual Object {
public:
    /// The model has it already.
    virtual void OnMultiplierSelected(int multiplier) = 0;
    virtual void OnUpgradeAllClicked() = 0;
};

/// The strip that levels all the lanes at once.
class EntryMultiplierWidget : public BaseWidgetOf<IEntryInfoSubMenuUIModel, IEntryMultiplierListener> {
public:
    struct MultiplierButtonInfo {
        static void Describe(Type<MultiplierButtonInfo>& type);

        Ref<MarketToggleButton> Button;
        eEntryMultipliers Multiplier = eEntryMultipliers::x1;
    };

    static void Describe(Type<EntryMultiplierWidget>& type);

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override { RefreshPrice(); }

private:
    void RefreshPrice();
    void OnToggleSelected(int multiplier);

    Ref<ButtonPriceReactive> _priceButton;
    Ref<MarketButton> _upgradeButton;
    Array<MultiplierButtonInfo> _toggleButtonInfo;
    bool _ignoreCallbacks = false; ///< While it selects a toggle itself.
};

} // namespace game
