#pragma once

#include "game/features/figures/ui/collection/EpicResearchWidgetBase.h"

namespace engine {
class Label;
class RawImage;
} // namespace engine

namespace game {

class EpicResearchCamera;

/// One figure from close by, as its camera films it.
class EpicResearch3DView : public EpicResearchWidgetBase {
public:
    static void Describe(Type<EpicResearch3DView>& type);

protected:
    void InitializeInternal() override;

    /// Only switches the camera off: it can show another figure afterwards.
    void DisposeInternal() override;
    void RefreshData() override;

private:
    void RefreshNextLevel(int level);
    void RefreshRarity();

    Inject<EpicResearchCamera> _epicResearchCamera;
    Ref<RawImage> _picture;
    Ref<Label> _levelValueOnSliderLabel;
    Ref<Label> _rarityLabel;
};

} // namespace game
