#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class IPrizeUIModel;
class QuestRotatingEventPremiumPassPrizesScrollerController;

class IQuestRotatingEventRevampPopupModel : public virtual Object {
public:
    enum class eQuestRotatingEventState { ABOUT_TO_START, IN_PROGRESS, CONCLUDED };

    virtual std::string RideId() const = 0;
    virtual std::string RideName() const = 0;
    virtual eQuestRotatingEventState State() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;

    /// The seconds to its start, then to its end.
    virtual int Time() const = 0;
    virtual List<Ref<IPrizeUIModel>> PremiumPassPrizes() const = 0;
};

class IQuestRotatingEventRevampUIService : public virtual Object {
public:
    /// Of the ended event, else of the current one. Empty without either.
    virtual Ref<IQuestRotatingEventRevampPopupModel> GetPopupModel() const = 0;
    virtual void OnClaimPrizesButtonClicked() = 0;
    virtual void OnEnterEventButtonClicked(const std::string& buttonName) = 0;
};

/// Announces an event, lets the player in, and leads to its prizes once it is over.
class QuestRotatingEventRevampPopup : public PopupMenu {
public:
    static void Describe(Type<QuestRotatingEventRevampPopup>& type);

    void SetData(const Ref<IQuestRotatingEventRevampPopupModel>& model);
    void Refresh() override;
    void OnAndroidBackButtonClicked() override;
    void OnCloseButtonClicked() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    using eState = IQuestRotatingEventRevampPopupModel::eQuestRotatingEventState;

    void RefreshTime();

    Inject<IQuestRotatingEventRevampUIService> _uiService;
    Ref<Label> _rideName;
    Ref<Image> _rideIcon;
    Ref<Node> _startsInTab;
    Ref<Label> _startTimeLabel;
    Ref<GalvoraButton> _enterEventButton;
    Ref<Node> _timeLeftTab;
    Ref<Label> _timeLeftLabel;
    Ref<GalvoraButton> _claimPrizesButton;
    Ref<Node> _eventConcludedDescriptionTab;
    Ref<Node> _prizesContent; ///< The carousel and the two descriptions.
    Ref<QuestRotatingEventPremiumPassPrizesScrollerController> _scroller;
    Ref<IQuestRotatingEventRevampPopupModel> _model;
    eState _lastState = eState::ABOUT_TO_START;
};

} // namespace game
