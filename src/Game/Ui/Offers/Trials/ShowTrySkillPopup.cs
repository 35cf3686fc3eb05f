using Skyline.Guidance.Actions;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Offers the skill that a mission lends, if any. Waiting for the answer would hold up the loading screen.</summary>
public sealed class ShowTrySkillPopup(TrySkillViewMediator mediator) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        mediator.Request();
        return Task.CompletedTask;
    }
}
