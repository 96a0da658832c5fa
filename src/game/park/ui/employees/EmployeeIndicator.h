/*
 * Remembers which employee of which generator an indicator belongs to, and leaves its look and
 * place to the subclasses.
 */
#pragma once

#include "game/park/generators/views/GeneratorView.h"
#include "game/park/ui/employees/IEmployeesProgressSystem.h"

namespace game {

/// What both kinds of indicators know: whose they are.
class EmployeeIndicator : public Component, public IEmployeeProgressWidget {
public:
    Ref<GeneratorView> Generator() const final { return _generator; }
    int EmployeeIndex() const final { return _employeeIndex; }
    Node& GetSceneObject() const final { return GetNode(); }
    // The qualified call skips the subclasses' overrides, which would otherwise do their placing
    // and lookups for an indicator without an owner.
    void Clean() final { EmployeeIndicator::AssociateWith(nullptr, -1); }

    void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) override {
        _generator = generator;
        _employeeIndex = employeeIndex;
    }

protected:
    static constexpr const char* TweenId = "Gameplay";

    // A weak link, so Generator() gives null once the building is gone.
    Weak<GeneratorView> _generator;
    int _employeeIndex = -1;
};

} // namespace game
