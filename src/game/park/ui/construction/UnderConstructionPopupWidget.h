/*
 * Declares the popup over a ride under construction together with the model behind it. The model
 * wraps one generator and settles two things: which state the popup shows, and which nested model
 * feeds the countdown inside it. The popup itself only passes data, listeners and refreshes on to
 * its states widget.
 */
#pragma once

#include "game/park/ui/construction/UnderConstructionWidget.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace game {

// Defined in the .cpp, so the states can change without touching the users of this header.
class UnderConstructionPopupStatesWidget;

/// What the popup shows of one ride's construction.
class IUnderConstructionPopupWidgetUIModel : public virtual Object {
public:
    enum class eState { DEFAULT, FREE };

    virtual eState State() const = 0;
    virtual Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const = 0;
};
ENUM_NAMES(IUnderConstructionPopupWidgetUIModel::eState, DEFAULT, FREE);

/// The first build of the Ferris wheel is finished for free.
class UnderConstructionPopupWidgetUIModel : public IUnderConstructionPopupWidgetUIModel {
public:
    static void Describe(Type<UnderConstructionPopupWidgetUIModel>& type);

    // Create it through the container: construction alone stores the generator but leaves the
    // nested model empty.
    explicit UnderConstructionPopupWidgetUIModel(const Ref<GeneratorModelBase>& generator);

    eState State() const override;
    Ref<IUnderConstructionWidgetUIModel> UnderConstructionModel() const override { return _underConstructionModel; }

protected:
    void OnInject() override;

private:
    Inject<Container> _diContainer;
    Ref<GeneratorModelBase> _generatorModel;
    // Set in OnInject and kept from then on, so each call to UnderConstructionModel returns the
    // same object.
    Ref<IUnderConstructionWidgetUIModel> _underConstructionModel;
};

/// The popup over a ride that is under construction.
class UnderConstructionPopupWidget : public InfoPopupWidget<IUnderConstructionPopupWidgetUIModel> {
public:
    static void Describe(Type<UnderConstructionPopupWidget>& type);

    /// Call it after initialising.
    void SetListeners(const Ref<IUnderConstructionWidgetEventsListener>& listener,
                      const Ref<IUnderConstructionPopupWidgetEventsListener>& popupListener);

protected:
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IUnderConstructionPopupWidgetUIModel>& model) override;
    void RefreshInternal() override;

private:
    Ref<UnderConstructionPopupStatesWidget> _statesWidget;
};

} // namespace game
