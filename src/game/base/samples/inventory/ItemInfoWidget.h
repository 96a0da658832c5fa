#pragma once

#include "game/Game.h"

namespace engine {
class Label;
} // namespace engine

namespace game {
class Item;
} // namespace game

namespace game::basic {

/// What is known of an item. Any press hides it.
class ItemInfoWidget : public Component {
public:
    static void Describe(Type<ItemInfoWidget>& type);

    void Enable(const Ref<Item>& shown);

    Ref<Item> item;

protected:
    void OnUpdate() override;

private:
    Ref<Label> nameLabel;
    Ref<Label> typeLabel;
    Ref<Label> categoriesLabel;
    Ref<Label> descriptionLabel;
};

} // namespace game::basic
