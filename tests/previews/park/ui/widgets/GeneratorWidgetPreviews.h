/*
 * Backs the generator stat and upgrade widgets with values a caller sets directly. An upgrade
 * model carries its own stat icon, text and colour, and can also refer to a separate small stat
 * model with the same three properties. The getters return the fields as stored, so related values
 * must be set together.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/UIParticles.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

class TestGeneratorStatWidgetUIModel : public IGeneratorStatWidgetUIModel {
public:
    eStat StatType() const override { return statType; }
    std::string Name() const override { return name; }
    Ref<Sprite> Icon() const override { return icon; }
    double Value() const override { return value; }
    std::string ValueText() const override { return valueText; }
    Ref<UIParticles> FX() const override { return fx; }
    bool ChangeValueLabelColor() const override { return changeValueLabelColor; }
    Color ValueLabelColor() const override { return valueLabelColor; }

    eStat statType{};
    std::string name;
    Ref<Sprite> icon;
    double value = 0;
    // Not formatted from value: setting value to 250 leaves this text empty until it is filled as
    // well.
    std::string valueText;
    Ref<UIParticles> fx;
    // Says whether the label colour should be changed, while valueLabelColor says to what. The
    // colour getter returns its field even when this is false.
    bool changeValueLabelColor = false;
    // Has no initialiser here, so its starting value is whatever Color's default constructor
    // gives.
    Color valueLabelColor;
};

class TestGeneratorUpgradeStatWidgetUIModel : public IGeneratorUpgradeStatWidgetUIModel {
public:
    Ref<Sprite> StatIcon() const override { return statIcon; }
    std::string StatTextValue() const override { return statTextValue; }
    Color StatColor() const override { return statColor; }

    Ref<Sprite> statIcon;
    std::string statTextValue;
    Color statColor;
};

class TestGeneratorUpgradeWidgetUIModel : public IGeneratorUpgradeWidgetUIModel {
public:
    std::string Type() const override { return type; }
    std::string GeneratorId() const override { return generatorId; }
    eState State() const override { return state; }
    std::string Name() const override { return name; }
    std::string ButtonName() const override { return buttonName; }
    Ref<Sprite> UpgradeIcon() const override { return upgradeIcon; }
    Ref<Sprite> StatIcon() const override { return statIcon; }
    std::string StatTextValue() const override { return statTextValue; }
    Color StatColor() const override { return statColor; }
    Ref<IResourceUIModel> CostUpgrade() const override { return costUpgrade; }
    std::string ConditionInfo() const override { return conditionInfo; }
    Ref<Sprite> ConditionIcon() const override { return conditionIcon; }
    Color BackgroundColor() const override { return backgroundColor; }
    Ref<IGeneratorUpgradeStatWidgetUIModel> StatCachedModel() const override { return statCachedModel; }

    std::string type;
    std::string generatorId;
    // Not derived from the cost or the condition fields, so a state that relies on either needs
    // those filled too.
    eState state{};
    std::string name;
    std::string buttonName;
    Ref<Sprite> upgradeIcon;
    Ref<Sprite> statIcon;
    // Separate from the text inside statCachedModel; changing one leaves the other as it was.
    std::string statTextValue;
    Color statColor;
    Ref<IResourceUIModel> costUpgrade;
    std::string conditionInfo;
    Ref<Sprite> conditionIcon;
    Color backgroundColor;
    // Reached through its interface, so TestGeneratorUpgradeStatWidgetUIModel or another
    // implementation can be assigned.
    Ref<IGeneratorUpgradeStatWidgetUIModel> statCachedModel;
};

} // namespace game
