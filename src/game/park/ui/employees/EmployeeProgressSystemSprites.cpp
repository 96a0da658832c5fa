/*
 * Lends pooled indicators to employees and keeps those in use in one list, which Find,
 * RefreshPositions and SetVisibility work on. Show takes an object from the pool, ties it to its
 * employee and lists it; Hide takes it off the list at once, but returns it to the pool only after
 * the fade. Initialize has to run first, since it sets up the pool that Show draws from.
 */
#include "game/park/ui/employees/EmployeeProgressSystemSprites.h"

#include "game/base/kernel/pools/SceneObjectPool.h"

namespace game {

namespace {

constexpr const char* WidgetKind = "ProgressWidgetSprite";
constexpr float FadeSeconds = 0.2f;

} // namespace

DESCRIBE(EmployeeProgressSystemSprites) {
    FIELDS(_pool);
}

void EmployeeProgressSystemSprites::Initialize() {
    _pool->Init();
    _activeWidgets.Clear();
}

Ref<IEmployeeProgressWidget> EmployeeProgressSystemSprites::Show(const Ref<GeneratorView>& generator,
                                                                 int employeeIndex) {
    // There is no search for an indicator that the employee already has: a second Show for the
    // same pair lists a second one, and one Hide removes just one of them.
    const Ref<IEmployeeProgressWidget> widget = _pool->getObject(WidgetKind)->GetComponent<IEmployeeProgressWidget>();
    widget->AssociateWith(generator, employeeIndex);
    _activeWidgets.Add(widget);
    widget->Show(FadeSeconds);
    widget->SetVisible(_visibility);
    return widget;
}

Ref<IEmployeeProgressWidget> EmployeeProgressSystemSprites::Find(const Ref<GeneratorView>& generator,
                                                                 int employeeIndex) const {
    return _activeWidgets.FindOrDefault([&](const Ref<IEmployeeProgressWidget>& widget) {
        // The cheap comparison of indices comes first. Both must match, since employees of
        // different buildings can share an index.
        return widget->EmployeeIndex() == employeeIndex && widget->Generator() == generator;
    });
}

void EmployeeProgressSystemSprites::UpdateProgress(const Ref<GeneratorView>& generator, int employeeIndex,
                                                   float progress) {
    if (const Ref<IEmployeeProgressWidget> widget = Find(generator, employeeIndex)) {
        widget->SetProgress(progress);
    }
}

void EmployeeProgressSystemSprites::Hide(const Ref<GeneratorView>& generator, int employeeIndex) {
    const Ref<IEmployeeProgressWidget> widget = Find(generator, employeeIndex);
    if (!widget) {
        return;
    }
    // From here on the fading indicator can't be found, so a new Show for the same employee gets
    // another object and HideAll leaves this one to its own sequence.
    _activeWidgets.Remove(widget);
    // The captured Ref keeps the widget alive until the fade is over.
    const Action<> giveBack{this, [this, widget] { _pool->unloadObject(widget->GetSceneObject()); }};
    NewSequence().SetId("Gameplay").SetLink(*this).Append(widget->Hide(FadeSeconds)).OnComplete(giveBack);
}

void EmployeeProgressSystemSprites::HideImmediate(IEmployeeProgressWidget& widget) {
    widget.Hide(0);
    _pool->unloadObject(widget.GetSceneObject());
}

void EmployeeProgressSystemSprites::HideAll() {
    // The list is emptied before the loop, and the loop runs over the old contents, which live
    // until it ends.
    for (const Ref<IEmployeeProgressWidget>& widget : std::exchange(_activeWidgets, {})) {
        HideImmediate(*widget);
    }
}

void EmployeeProgressSystemSprites::RefreshPositions() {
    for (const Ref<IEmployeeProgressWidget>& widget : _activeWidgets) {
        widget->RefreshPosition();
    }
}

void EmployeeProgressSystemSprites::SetVisibility(bool isActive) {
    _visibility = isActive;
    for (const Ref<IEmployeeProgressWidget>& widget : _activeWidgets) {
        widget->SetVisible(isActive);
    }
}

} // namespace game
