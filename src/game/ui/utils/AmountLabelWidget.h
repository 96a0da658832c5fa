#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
}

namespace game {

/// "3/5", with the first number in a colour that tells whether it is enough.
class AmountLabelWidget : public BaseWidget {
public:
    static void Describe(Type<AmountLabelWidget>& type);

    void SetAmount(double current, double total);
    void SetAmount(const std::string& current, const std::string& total, bool isFull);

private:
    Ref<Label> _label;
    Color _notFullColor = Color::Rgb(0xF25555);
    Color _fullColor = Color::Rgb(0x58C84D);
};

} // namespace game
