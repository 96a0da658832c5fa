#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A figure on a chip, all in one colour.
class StatWidget : public Component {
public:
    static void Describe(Type<StatWidget>& type);

    void SetColor(Color color);
    void SetText(const std::string& text);

private:
    Ref<Image> _background;
    Ref<Image> _icon;
    Ref<Label> _valueLabel;
};

/// A check mark that is set or not.
class TickWidget : public Component {
public:
    static void Describe(Type<TickWidget>& type);

    void SetState(bool activated);

private:
    Ref<Node> _active;
    Ref<Node> _inactive;
};

} // namespace game
