#pragma once

#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GeneralManagerController;
class TimedOfferController;

/// How one general manager is presented.
struct PairStringObject {
    static void Describe(Type<PairStringObject>& type);

    std::string Key; ///< The manager's id.
    std::string TitleKey;
    bool isUnlimited = false;
    bool isQuestEvent = false;
    Ref<Node> Value; ///< The portrait.
    Ref<Sprite> Background;
};

/// Offers the general manager of an event's island, or says that the island has one.
class GeneralManagerMenu : public TimedOfferMenu {
public:
    static void Describe(Type<GeneralManagerMenu>& type);

    void Refresh() override;

private:
    const TimedOfferController& Offer() const override;
    void InitializeInternal() override;
    void RefreshVisuals();
    /// That of the current island's manager, or else the last.
    const PairStringObject& CurrentPair() const;

    Inject<GeneralManagerController> _generalManagerController;
    List<PairStringObject> widgetPairs;
    Ref<Image> background;
    Ref<Node> _patternBackground;
    Ref<Label> _title;
    Ref<Label> _hoursLabel;
    Ref<Node> _unlimitedLabel;
    Ref<Node> _buyArea;
    Ref<Node> _obtainedArea;
};

} // namespace game
