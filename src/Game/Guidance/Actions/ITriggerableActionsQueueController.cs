namespace Skyline.Guidance.Actions;

/// <summary>Keeps for each moment of the game what is to be shown or done then, and runs it when the moment comes.</summary>
public interface ITriggerableActionsQueueController
{
    /// <summary>Adds an action to a moment; one that is added twice runs twice.</summary>
    void RegisterAction<T>(TriggerableActionTriggerType triggerType) where T : class, ITriggerableAction;

    void ClearActions(TriggerableActionTriggerType triggerType);

    /// <summary>Runs the actions of a moment one after another. It never fails: an error is logged and ends the run.</summary>
    Task Trigger(TriggerableActionTriggerType triggerType);
}
