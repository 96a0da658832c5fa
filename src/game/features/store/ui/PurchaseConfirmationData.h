#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/park/currencies/eResource.h"

namespace game {

/// A picture of what a purchase gives.
class IPurchasePreviewWidgetUIModel : public virtual Object {
public:
    /// The kind of widget that shows it.
    virtual std::string PreviewId() const = 0;
};

class ICommonPurchasePreviewWidgetUIModel : public virtual IPurchasePreviewWidgetUIModel {
public:
    virtual Ref<Sprite> PreviewIcon() const = 0;
    virtual Ref<Sprite> TitleIcon() const = 0;
    virtual std::string Title() const = 0;
};

/// The base of the previews.
class PurchasePreviewWidgetUIModel : public virtual IPurchasePreviewWidgetUIModel {};

/// A picture over a line with an icon. With a title function, the line follows that.
class CommonPurchasePreviewWidgetUIModel : public PurchasePreviewWidgetUIModel,
                                           public ICommonPurchasePreviewWidgetUIModel {
public:
    static constexpr const char* Id = "Common";

    CommonPurchasePreviewWidgetUIModel(Ref<Sprite> titleIcon, std::string title, Ref<Sprite> previewIcon,
                                       std::function<std::string()> getTitle = {})
        : _titleIcon(std::move(titleIcon)),
          _title(std::move(title)),
          _previewIcon(std::move(previewIcon)),
          _getTitle(std::move(getTitle)) {}

    std::string PreviewId() const override { return Id; }
    Ref<Sprite> PreviewIcon() const override { return _previewIcon; }
    Ref<Sprite> TitleIcon() const override { return _titleIcon; }
    std::string Title() const override { return _getTitle ? _getTitle() : _title; }

private:
    Ref<Sprite> _titleIcon;
    std::string _title;
    Ref<Sprite> _previewIcon;
    std::function<std::string()> _getTitle;
};

/// Who has asked for a confirmation.
enum class ePurchaseConfirmationSource { NONE, RIDE_CONSTRUCTION_TIME };

/// A purchase that the player is asked to confirm. Its texts are localised already.
struct PurchaseConfirmationData {
    std::string title;
    std::string info;
    eResource costResource = eResource::GEMS;
    double costAmount = 0;
    List<Ref<IPurchasePreviewWidgetUIModel>> previewModels;
    ePurchaseConfirmationSource source = ePurchaseConfirmationSource::NONE;
    std::string sourceId; ///< Of the ride that it is about.

    /// With one, the previews are redrawn every frame.
    std::function<std::string()> GetPreviewTitle;
    /// With one, the cost is asked of it every frame, and `costAmount` is ignored.
    std::function<double()> GetCost;
};

} // namespace game
