/*
 * Declares the row for one bonus of a premium ride, together with its model and its pool. The row
 * knows just the interface, so it can show any model that supplies an icon and two texts.
 */
#pragma once

#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GeneratorBonusModel;
class IAssetProvider;

/// One bonus that a premium ride grants.
class IPremiumRideBonusWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> BonusIcon() const = 0;
    /// "+25%".
    virtual std::string BonusValueText() const = 0;
    // Already contains the value text, so a layout with this label alone still shows the number.
    virtual std::string BonusDesc() const = 0;
};

class PremiumRideBonusWidgetUIModel : public IPremiumRideBonusWidgetUIModel {
public:
    static void Describe(Type<PremiumRideBonusWidgetUIModel>& type);

    explicit PremiumRideBonusWidgetUIModel(const Ref<GeneratorBonusModel>& bonus);

    Ref<Sprite> BonusIcon() const override;
    std::string BonusValueText() const override;
    std::string BonusDesc() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    // Shared with the owner of the bonus and not copied, so the texts follow its current value.
    Ref<GeneratorBonusModel> _bonus;
};

/// The row of such a bonus. Its layout may leave any part out.
class PremiumRideBonusWidget : public BaseWidgetOf<IPremiumRideBonusWidgetUIModel> {
public:
    static void Describe(Type<PremiumRideBonusWidget>& type);

protected:
    // Has to test each part before use, since parts missing from the layout stay null.
    void RefreshInternal() override;

private:
    Ref<Image> _bonusImage;
    Ref<Label> _bonusValueLabel;
    Ref<Label> _bonusDescLabel;
};

class PremiumRideBonusWidgetPool : public WidgetPool<PremiumRideBonusWidget, IPremiumRideBonusWidgetUIModel> {};

} // namespace game
