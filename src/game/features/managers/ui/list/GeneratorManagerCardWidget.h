#pragma once

#include "game/features/managers/ui/GeneratorManagerCardUIModel.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class MarketButton;

class IGeneratorManagerCardWidgetListener : public virtual Object {
public:
    virtual void OnManagerCardClicked(const std::string& managerId) = 0;
};

/// A manager in the list: not found yet, ready to be hired, at work, or at the last level.
class GeneratorManagerCardWidget
    : public WidgetWithStates<IGeneratorManagerCardUIModel, IGeneratorManagerCardWidgetListener> {
public:
    using Listener = IGeneratorManagerCardWidgetListener;

    static void Describe(Type<GeneratorManagerCardWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    void OnClick();

    Ref<MarketButton> _button;
};

class GeneratorManagerCardWidgetsPool : public WidgetPool<GeneratorManagerCardWidget, IGeneratorManagerCardUIModel,
                                                          GeneratorManagerCardWidget::Listener> {};

} // namespace game
