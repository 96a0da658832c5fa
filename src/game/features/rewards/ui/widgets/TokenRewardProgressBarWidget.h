#pragma once

#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A legendary ride's bar of tokens, which changes its colours when it is full.
class TokenRewardProgressBarWidget : public ProgressBarLabelWidget {
public:
    static void Describe(Type<TokenRewardProgressBarWidget>& type);

    void SetAsMax(bool isAtMaxLevel);

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnValueChanged(float value);

    Ref<Node> _progress;
    Ref<Node> _maxLabel;
    List<Ref<Label>> _progressLabels;
    Ref<Image> _fill;
    Color _notFulllLabelColor;
    Color _notFullBarColor;
    Color _fullBarColor;
    Color _fullLabelColor;
};

} // namespace game
