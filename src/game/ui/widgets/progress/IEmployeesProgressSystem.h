#pragma once

#include "game/Game.h"

namespace game::park {
class GeneratorView;
}

namespace game::ui {

/// Shows how far an employee has got with a visitor.
class IEmployeeProgressWidget : public virtual Object {
public:
    virtual void SetProgress(float value) = 0;
};

/// Hands out the progress widgets over the park.
class IEmployeesProgressSystem : public virtual Object {
public:
    virtual Ref<IEmployeeProgressWidget> Show(GeneratorView& generator, int employeeIndex) = 0;
    virtual void Hide(GeneratorView& generator, int employeeIndex) = 0;
};

} // namespace game::ui
