/*
 * Switches a control on and off, with at most one on among the enabled toggles of a group. Clicks
 * and setters pass through `Switch`, which applies the group's rules, and then `Store`, which
 * changes the state, shows it and notifies. The group turns the others off through `Store`
 * directly, since `Switch` could refuse to.
 */
#include "engine/ui/controls/Toggle.h"

namespace engine {

DESCRIBE(Toggle) {
    type.Property("isOn", &Toggle::IsOn, &Toggle::SetIsOnWithoutNotify);
    type.Field("whenOn", &Toggle::_whenOn, false);
    type.Field("whenOff", &Toggle::_whenOff, false);
    type.Field("group", &Toggle::_group, false);
    FIELDS(onValueChanged);
}

Ref<ToggleGroup> Toggle::Group() const {
    return _group ? Ref<ToggleGroup>(_group) : GetNode().GetComponentInParent<ToggleGroup>();
}

void Toggle::SetGroup(const Ref<ToggleGroup>& group) {
    _group = group;
    if (IsActiveAndEnabled()) {
        Join(Group());
    }
}

void Toggle::OnPointerClick(PointerEvent& event) {
    if (CanBePressed()) {
        SetIsOn(!_isOn);
    }
}

void Toggle::OnEnable() {
    Selectable::OnEnable();
    Join(Group());
    ShowState();
}

void Toggle::OnDisable() {
    Selectable::OnDisable();
    Join(nullptr);
}

void Toggle::Switch(bool isOn, bool notifies) {
    // Unless the group allows none, clicking the toggle that is on leaves it on.
    if (isOn == _isOn || (!isOn && _joined && !_joined->AllowsSwitchOff())) {
        return;
    }
    if (isOn && _joined) {
        // The others go off first, so listeners to this toggle's change already find them off.
        _joined->SwitchOffAllBut(this, notifies);
    }
    Store(isOn, notifies);
}

void Toggle::Store(bool isOn, bool notifies) {
    if (std::exchange(_isOn, isOn) == isOn) {
        return;
    }
    ShowState();
    if (notifies) {
        onValueChanged.Invoke(isOn);
    }
}

void Toggle::ShowState() {
    for (const Ref<Node>& node : _whenOn) {
        node->SetActive(_isOn);
    }
    for (const Ref<Node>& node : _whenOff) {
        node->SetActive(!_isOn);
    }
}

void Toggle::Join(const Ref<ToggleGroup>& group) {
    if (_joined) {
        _joined->_toggles.Remove(this);
    }
    _joined = group;
    if (!group) {
        return;
    }
    group->_toggles.Add(this);
    if (_isOn) {
        // Of two toggles that are both on, the one that joins later wins.
        group->SwitchOffAllBut(this, true);
    }
}

DESCRIBE(ToggleGroup) {
    FIELD_AS(_allowsSwitchOff, "allowsSwitchOff");
}

void ToggleGroup::SwitchOffAllBut(const Toggle* kept, bool notifies) {
    // Walks a copy, because a listener may enable or disable toggles and so change the list.
    for (const Weak<Toggle>& toggle : List(_toggles)) {
        if (toggle && toggle.Get() != kept) {
            toggle->Store(false, notifies);
        }
    }
}

} // namespace engine
