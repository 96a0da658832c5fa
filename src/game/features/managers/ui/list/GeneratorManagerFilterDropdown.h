/*
 * Declares a dropdown widget that offers the filters and tells one listener of a choice. The
 * dropdown's own value is the only record of the current filter.
 */
#pragma once

#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Dropdown;
} // namespace engine

namespace game {

/// Chooses the order of the hired managers.
class GeneratorManagerFilterDropdown : public BaseWidget {
public:
    class Listener : public virtual Object {
    public:
        // Called with the new filter after the dropdown's value has changed.
        virtual void OnFilterSelected(eGeneratorManagerFilterType filterType) = 0;
    };

    static void Describe(Type<GeneratorManagerFilterDropdown>& type);

    void SetLister(const Ref<Listener>& listener) { _listener = listener; }
    /// The listener does not hear of it.
    void SetInitialFilter(eGeneratorManagerFilterType filterType);
    eGeneratorManagerFilterType CurrentFilter() const;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnValueChanged();

    Inject<IGeneratorManagersUIService> _managersUIService;
    Ref<Dropdown> _dropdown;
    // Held weakly, so the widget does not keep its listener alive and has to test it before each
    // call.
    Weak<Listener> _listener;
};

} // namespace game
