#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class EpicResearchTypeWidget;
class GachaViewStaticModel;
class IAssetProvider;

/// A gacha's name and picture, and how many figures of each tier it gives.
class GachaViewWidget : public Component {
public:
    static void Describe(Type<GachaViewWidget>& type);

    void SetData(const Ref<GachaViewStaticModel>& staticModel);
    /// For a pack: it shows only if that holds a spin.
    void ShowIfSpun(const Ref<GachaViewStaticModel>& staticModel);
    void Refresh();

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _gachaIcon;
    List<Ref<EpicResearchTypeWidget>> _researchAmountWidgets; ///< By tier.
    Ref<Label> _titleGachaLabel;
    Ref<Label> _spinLabel;
    Ref<GachaViewStaticModel> _staticModel;
};

} // namespace game
