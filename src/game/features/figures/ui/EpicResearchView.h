#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class IAssetProvider;
class IColorLibrary;
class MarketSystem;
class PremiumResearchStaticModel;

/// A premium research at a glance.
class EpicResearchView : public Component {
public:
    static void Describe(Type<EpicResearchView>& type);

    /// Nothing happens without a record.
    void RefreshData(const Ref<PremiumResearchStaticModel>& staticModel);
    void RefreshData(const Ref<PremiumResearchStaticModel>& staticModel, int amount);
    void RefreshDescription(const PremiumResearchStaticModel& staticModel);

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<MarketSystem> _marketSystem;
    Ref<Image> _icon;
    Ref<Label> _amountLabel;
    Ref<Label> _descLabel;
};

/// How many figures of one tier a gacha gives.
class EpicResearchTypeWidget : public Component {
public:
    static void Describe(Type<EpicResearchTypeWidget>& type);

    void SetValues(int tier, int amount);

private:
    Inject<IAssetProvider> _assetProvider;
    Inject<IColorLibrary> _colorLibrary;
    Ref<Image> _icon;
    Ref<Label> _titleLabel;
    Ref<Label> _amountLabel;
};

} // namespace game
