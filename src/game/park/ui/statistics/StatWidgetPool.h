#pragma once

#include "game/park/ui/statistics/IStatsMenuUIService.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;

// The toolkit has a chip of the same name.
namespace statistics {

/// The row of one general figure.
class StatWidget : public BaseWidgetOf<IStatWidgetUIModel> {
public:
    static void Describe(Type<StatWidget>& type);

    void SetIsBackgroundVisible(bool isVisible) { _background->SetActive(isVisible); }

protected:
    void RefreshInternal() override;

private:
    Ref<Node> _background;
    Ref<Image> _icon;
    Ref<Label> _label;
    Ref<Label> _value;
};

} // namespace statistics

/// The striped table of the general figures. It starts folded to its first rows, and a button unfolds it.
class StatWidgetPool : public WidgetPool<statistics::StatWidget, IStatWidgetUIModel> {
public:
    static void Describe(Type<StatWidgetPool>& type);

    bool IsExpanded() const { return _isExpanded; }
    void Expand() { SetIsExpanded(true); }
    void Compress() { SetIsExpanded(false); }

protected:
    void SubscribeToEventsInternal() override;
    void SpawnWidgetsInternal() override;

private:
    void SetIsExpanded(bool isExpanded);
    void OnExpandButtonClicked() { SetIsExpanded(!_isExpanded); }

    Ref<GalvoraButton> _expandButton;
    Ref<Node> _arrowUp;
    Ref<Node> _arrowDown;
    bool _isExpanded = false;
};

} // namespace game
