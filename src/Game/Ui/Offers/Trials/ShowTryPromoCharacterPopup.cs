using Skyline.Guidance.Actions;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Offers the hero that a mission lends, if any. Waiting for the answer would hold up the loading screen.</summary>
public sealed class ShowTryPromoCharacterPopup(TryPromoCharacterViewMediator mediator) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        mediator.Request();
        return Task.CompletedTask;
    }
}
