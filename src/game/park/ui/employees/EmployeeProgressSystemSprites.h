/*
 * Declares the pooled implementation of the indicators' system, with the list of those in use and
 * the visibility they share.
 */
#pragma once

#include "game/park/ui/employees/IEmployeesProgressSystem.h"

namespace game {

class SceneObjectPool;

/// Takes the employees' indicators from a pool, and gives them back once they have faded.
class EmployeeProgressSystemSprites : public Component, public IEmployeesProgressSystem {
public:
    static void Describe(Type<EmployeeProgressSystemSprites>& type);

    void Initialize() override;
    Ref<IEmployeeProgressWidget> Show(const Ref<GeneratorView>& generator, int employeeIndex) override;
    Ref<IEmployeeProgressWidget> Find(const Ref<GeneratorView>& generator, int employeeIndex) const;
    void UpdateProgress(const Ref<GeneratorView>& generator, int employeeIndex, float progress);
    void Hide(const Ref<GeneratorView>& generator, int employeeIndex) override;
    // Leaves the list of active widgets as it is, so the caller has to take the widget off it, as
    // HideAll does.
    void HideImmediate(IEmployeeProgressWidget& widget);
    void HideAll() override;
    void RefreshPositions() override;
    void SetVisibility(bool isActive) override;

private:
    Ref<SceneObjectPool> _pool;
    List<Ref<IEmployeeProgressWidget>> _activeWidgets;
    // Starts as false: indicators are shown invisible until SetVisibility(true) is called.
    bool _visibility = false;
};

} // namespace game
