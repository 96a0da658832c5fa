#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

class GeneratorView;

/// Floats over an employee who is serving a visitor, and shows how far the work is.
class IEmployeeProgressWidget : public virtual Object {
public:
    virtual Ref<GeneratorView> Generator() const = 0;
    virtual int EmployeeIndex() const = 0;
    virtual void AssociateWith(const Ref<GeneratorView>& generator, int employeeIndex) = 0;
    virtual void Clean() = 0;

    virtual void SetVisible(bool visible) = 0;

    /// From 0 to 1.
    virtual void SetProgress(float value) = 0;
    virtual Sequence Show(float duration) = 0;
    virtual Sequence Hide(float duration) = 0;
    virtual Node& GetSceneObject() const = 0;
    virtual void RefreshPosition() = 0;
};

/// Hands out the indicators of the employees at work.
class IEmployeesProgressSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual Ref<IEmployeeProgressWidget> Show(const Ref<GeneratorView>& generator, int employeeIndex) = 0;
    virtual void Hide(const Ref<GeneratorView>& generator, int employeeIndex) = 0;
    virtual void HideAll() = 0;
    virtual void RefreshPositions() = 0;

    /// Also holds for the indicators that are shown later.
    virtual void SetVisibility(bool isActive) = 0;
};

} // namespace game
