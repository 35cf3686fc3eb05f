namespace Skyline.Guidance.Actions;

/// <summary>An action that runs every time its trigger fires and decides itself whether to show anything.</summary>
public sealed record StandingAction(Action<ITriggerableActionsQueueController> RegisterWith)
{
    public static StandingAction Of<T>(TriggerableActionTriggerType triggerType) where T : class, ITriggerableAction =>
        new(queue => queue.RegisterAction<T>(triggerType));
}
