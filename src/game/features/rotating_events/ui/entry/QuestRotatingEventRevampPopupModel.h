#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IPrizeUIModel;
class IPrizeUIService;

/// An event as its popup presents it.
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

/// The current event, whose state follows the clock.
class QuestRotatingEventRevampPopupModel : public IQuestRotatingEventRevampPopupModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestRotatingEventRevampPopupModel>& type);

    std::string RideId() const override { return CurrentRideId(); }
    std::string RideName() const override;
    eQuestRotatingEventState State() const override;
    Ref<Sprite> RideIcon() const override;
    int Time() const override { return CurrentEvent().timestampToShow(); }
    List<Ref<IPrizeUIModel>> PremiumPassPrizes() const override { return _prizes; }

private:
    void OnInject() override { CreatePrizes(); }
    void CreatePrizes();

    Inject<IPrizeUIService> _prizeUIService;
    List<Ref<IPrizeUIModel>> _prizes;
};

/// An event that has ended, also when another is the current one by now.
class FinishedQuestRotatingEventRevampPopupModel : public IQuestRotatingEventRevampPopupModel,
                                                   public RotatingEventUIModel {
public:
    explicit FinishedQuestRotatingEventRevampPopupModel(std::string rideId) : _rideId(std::move(rideId)) {}

    std::string RideId() const override { return _rideId; }
    std::string RideName() const override;
    eQuestRotatingEventState State() const override;
    Ref<Sprite> RideIcon() const override;
    int Time() const override { return 0; }
    List<Ref<IPrizeUIModel>> PremiumPassPrizes() const override { return {}; }

private:
    std::string _rideId;
};

} // namespace game
