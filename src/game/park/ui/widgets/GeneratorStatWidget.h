/*
 * Declares a pooled row that shows one stat and remembers its kind and value between refreshes, to
 * tell an improvement from a mere change.
 */
#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// One figure of a building, which sparkles when it improves.
class GeneratorStatWidget : public BaseWidgetOf<IGeneratorStatWidgetUIModel> {
public:
    static void Describe(Type<GeneratorStatWidget>& type);

protected:
    void SetDataInternal(const Ref<IGeneratorStatWidgetUIModel>& model) override;
    void RefreshInternal() override;
    void DisposeInternal() override;

private:
    using eStat = GeneratorStatsUISettings::eStat;

    bool HasImproved(double value) const;

    Ref<Label> _nameLabel;
    Ref<Label> _valueLabel;
    Ref<Image> _icon;
    Ref<Node> _fxParent;
    Ref<UIParticles> _fx;
    // Read from the label at the first SetDataInternal, before a model can recolour it, and kept
    // through disposal.
    std::optional<Color> _plainValueColor;
    std::optional<double> _prevValue;
    // Empty until the first refresh, which therefore plays nothing.
    std::optional<eStat> _prevStat;
};

class GeneratorStatWidgetPool : public WidgetPool<GeneratorStatWidget, IGeneratorStatWidgetUIModel> {};

} // namespace game
