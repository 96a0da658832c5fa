/*
 * Pairs the settings of one rarity with its chance in a pack, and declares the widget and the pool
 * that show such pairs. The pack's UI model creates one RarityProbabilityUIModel for each rarity
 * with a chance above zero, and the widget reads it through the interface.
 */
#pragma once

#include "game/features/managers/ui/GeneratorManagersUISettings.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// How likely a pack's card is to be of one rarity.
class IRarityProbabilityUIModel : public virtual Object {
public:
    virtual eGeneratorManagerRarity Rarity() const = 0;
    virtual std::string RarityName() const = 0;
    virtual Ref<Sprite> RarityIcon() const = 0;
    virtual float Probability() const = 0;
    virtual Color RarityColor() const = 0;
};

class RarityProbabilityUIModel : public IRarityProbabilityUIModel {
public:
    // The settings must not be null: every getter except Probability() reads through them
    // unchecked. The probability is kept as given, without scaling or clamping.
    RarityProbabilityUIModel(Ref<GeneratorManagerRaritySettings> raritySettings, float probability)
        : _raritySettings(std::move(raritySettings)), _probability(probability) {}

    eGeneratorManagerRarity Rarity() const override { return _raritySettings->Rarity; }
    std::string RarityName() const override { return _raritySettings->Name(); }
    Ref<Sprite> RarityIcon() const override;
    float Probability() const override { return _probability; }
    Color RarityColor() const override { return _raritySettings->Color1; }

private:
    Ref<GeneratorManagerRaritySettings> _raritySettings;
    float _probability;
};

class RarityProbabilityWidget : public BaseWidgetOf<IRarityProbabilityUIModel> {
public:
    static void Describe(Type<RarityProbabilityWidget>& type);

protected:
    void RefreshInternal() override;

private:
    // RefreshInternal uses these four without a check, so they must be set before the first
    // refresh.
    Ref<Label> _probabilityLabel;
    Ref<Label> _nameLabel;
    Ref<Image> _nameUnderline;
    Ref<Image> _rarityIcon;
};

class RarityProbabilityWidgetsPool : public WidgetPool<RarityProbabilityWidget, IRarityProbabilityUIModel> {};

} // namespace game
