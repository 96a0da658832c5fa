#pragma once

#include "game/Game.h"

namespace engine {
class Animator;
class Image;
class Sprite;
} // namespace engine

namespace game {

class IAssetProvider;

/// A picture over the message box. Pictures that are asked for in a row show one after another.
class DialogPopupExtraImageContent : public Component {
public:
    static void Describe(Type<DialogPopupExtraImageContent>& type);

    void Initialize();
    void Dispose() { _imageQueue.Clear(); }

    void ShowExtraImage(const std::string& imageName);
    void ShowExtraImage(const Ref<Sprite>& sprite);
    /// Ignored while a picture comes or goes.
    void HideExtraImage();

    /// For the animator's clips.
    void OnAnimationFinished();

private:
    void Show(const Ref<Sprite>& sprite);
    void Animate(const char* trigger);

    Inject<IAssetProvider> _assetProvider;
    Ref<Image> _image;
    Ref<Animator> _animator;

    List<Ref<Sprite>> _imageQueue;
    bool _showing = false; ///< An animation is running.
    bool _visible = false;
};

} // namespace game
