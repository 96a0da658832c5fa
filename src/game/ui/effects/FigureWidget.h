#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Material;
class Sprite;
} // namespace engine

namespace game {

class IFigureUIModel : public virtual Object {
public:
    virtual Ref<Sprite> BaseIcon() const = 0;
    virtual Ref<Sprite> FigureIcon() const = 0;
};

/// A collector's figure on its stand.
class FigureWidget : public BaseWidget {
public:
    static void Describe(Type<FigureWidget>& type);

    /// Redraws at once.
    void SetData(const Ref<IFigureUIModel>& model);
    void Refresh();

    /// Ignores an empty one.
    void SetMaterial(const Ref<Material>& material);

private:
    Ref<Image> _baseImage;
    Ref<Image> _figureImage;
    Ref<IFigureUIModel> _model;
};

} // namespace game
