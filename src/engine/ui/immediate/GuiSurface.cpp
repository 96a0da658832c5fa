/*
 * Runs one pass per update, in which tools state their controls in order, and matches these by
 * position with the nodes of the pass before. `OnUpdate` makes itself the current surface, opens
 * the root group and invokes `onGui`. `Next` then reuses or replaces the child at the open group's
 * count, and `Close` destroys the children beyond that count. Meanwhile each `GuiControl` holds on
 * to the user's events until a call takes them.
 */
#include "engine/ui/immediate/GuiSurface.h"

#include "engine/core/Engine.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/InputField.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/controls/Toggle.h"

namespace engine {
namespace {

struct RunningPass {
    Weak<GuiSurface> surface;
};

void DestroyChildrenFrom(const Node& group, int firstIndex) {
    // Relies on `DestroyNow` taking the child out of the list at once; the loop would not end
    // otherwise.
    while (group.Children().Count() > firstIndex) {
        DestroyNow(*group.Children().Last());
    }
}

} // namespace

void GuiControl::OnCreate() {
    const auto use = [this] { _wasUsed = true; };
    if (const Ref<Button> button = GetComponent<Button>()) {
        button->onClick.Add({this, use});
    } else if (const Ref<Toggle> toggle = GetComponent<Toggle>()) {
        toggle->onValueChanged.Add({this, use});
    } else if (const Ref<Slider> slider = GetComponent<Slider>()) {
        slider->onValueChanged.Add({this, use});
    } else if (const Ref<InputField> field = GetComponent<InputField>()) {
        field->onValueChanged.Add({this, use});
    }
}

DESCRIBE(GuiSurface) {
    FIELDS(_templates, _controls);
}

GuiSurface& GuiSurface::Current() {
    return *PerRun<RunningPass>().surface;
}

GuiControl& GuiSurface::Next(std::string_view kind) {
    Node& group = *_openGroups.Last().node;
    const int index = _openGroups.Last().statedCount++;
    if (group.Children().HasIndex(index)) {
        GuiControl& kept = *group.Children()[index]->GetComponent<GuiControl>();
        if (kept.kind == kind) {
            return kept;
        }
        // Later siblings go too, so that the new node, added at the end, lands at `index`. If X is
        // stated in place of B among A, B and C, both B and C are destroyed, and C is made anew
        // when it is stated.
        DestroyChildrenFrom(group, index);
    }
    GuiControl& control = *Instantiate(*_templates->Find(kind), group)->AddComponent<GuiControl>();
    control.kind = kind;
    return control;
}

void GuiSurface::Open(Node& group) {
    _openGroups.Add({group});
}

void GuiSurface::Close() {
    const OpenGroup group = _openGroups.TakeLast();
    DestroyChildrenFrom(*group.node, group.statedCount);
}

void GuiSurface::OnUpdate() {
    PerRun<RunningPass>().surface = this;
    Open(*_controls);
    onGui.Invoke();
    // A tool that has failed may have left groups open.
    while (!_openGroups.IsEmpty()) {
        Close();
    }
    // The pass ends here, so the gizmo tools that follow cannot state controls.
    PerRun<RunningPass>().surface = nullptr;
    onGizmos.Invoke();
}

} // namespace engine
