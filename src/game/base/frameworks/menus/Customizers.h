#pragma once

#include "game/Game.h"

namespace game {

class GameVariableModel;
class IGameDynamicModel;

/// Lets the server restyle one element of a menu. Each kind is bound under the id that variables name it by.
class ICustomizer : public virtual Object {
public:
    /// Changes nothing when the value or the target is not of its kind.
    virtual void ApplyVariableTo(Node& target, const GameVariableModel& variable) = 0;
};

/// Applies the variables that are named after a menu: "ShopMenu.Header.Title+ImageColor" recolours its title.
void CustomizeMenu(Node& menu, const Ref<IGameDynamicModel>& dynamicModel, const Ref<Container>& container);

/// Binds the customizers "ImageColor", "ImageSprite", "LabelText" and "LabelColor".
struct CustomizersInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
