#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace engine {
class Image;
class Label;
}

namespace game {

/// Shows one prize of a gacha.
class GachaPrizeView : public Component {
public:
    virtual void Setup(const Ref<GachaPrizesModel>& prize);
    void Show();

protected:
    virtual void SettupJson() = 0;
    virtual void SetupValue() = 0;
    virtual void SetupHighlitght() = 0;

    Ref<GachaPrizesModel> model;
};

/// A prize as an icon and an amount.
class IconGachaView : public GachaPrizeView {
public:
    static void Describe(Type<IconGachaView>& type);

protected:
    void SettupJson() override;
    void SetupValue() override;
    void SetupHighlitght() override;

private:
    Ref<Image> _image;
    Ref<Label> _valueLabel;
    Color _highlightColor;
};

/// A prize as the prefab that it names.
class CharacterGachaView : public GachaPrizeView {
protected:
    void SettupJson() override;
    void SetupValue() override {}
    void SetupHighlitght() override {}

private:
    Ref<Node> _character;
};

} // namespace game
