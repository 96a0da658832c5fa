#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GalvoraButton;
class GeneratorStatWidgetPool;
class IGeneratorStatWidgetUIModel;

/// A ride that stands in a slot.
class ITokenRideInfoWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual int Level() const = 0;
    virtual std::string NameLocalized() const = 0;
    virtual std::string DescLocalized() const = 0;
    virtual List<Ref<IGeneratorStatWidgetUIModel>> StatsModels() const = 0;
};

class ITokenRideInfoWidgetEventsListener : public virtual Object {
public:
    virtual void OnRemoveButtonClicked() = 0;
};

/// The ride's name, story and figures, and the button that takes it out of its slot.
class TokenRideInfoWidget : public BaseWidgetOf<ITokenRideInfoWidgetUIModel, ITokenRideInfoWidgetEventsListener> {
public:
    static void Describe(Type<TokenRideInfoWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Image> _icon;
    Ref<Label> _levelLabel;
    Ref<Label> _nameLabel;
    Ref<Label> _descLabel;
    Ref<GeneratorStatWidgetPool> _statsWidgetPool;
    Ref<GalvoraButton> _removeButton;
};

} // namespace game
