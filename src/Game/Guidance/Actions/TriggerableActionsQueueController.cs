/*
 * Keeps a list of action types for each trigger and, when one fires, creates the actions and
 * awaits them one after another. Since the lists hold types and not objects, each run gets new
 * instances, and registrations last beyond the run until ClearActions empties them.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Guidance.Actions;

/// <inheritdoc cref="ITriggerableActionsQueueController"/>
public sealed class TriggerableActionsQueueController(Container container) : ITriggerableActionsQueueController
{
    private readonly Dictionary<TriggerableActionTriggerType, List<Type>> _actions = [];

    public void RegisterAction<T>(TriggerableActionTriggerType triggerType) where T : class, ITriggerableAction
    {
        if (!_actions.TryGetValue(triggerType, out var types))
        {
            _actions[triggerType] = types = [];
        }

        types.Add(typeof(T));
    }

    public void ClearActions(TriggerableActionTriggerType triggerType) => _actions.GetValueOrDefault(triggerType)?.Clear();

    public async Task Trigger(TriggerableActionTriggerType triggerType)
    {
        if (_actions.GetValueOrDefault(triggerType) is not { Count: > 0 } types)
        {
            return;
        }

        // Covers creation too: if one action can't be created, none of them runs. Cancellation
        // isn't logged here but passes to whoever awaits the task.
        try
        {
            // Instantiate all first: actions registered during the run belong to the next one.
            var actions = types.Select(type => (ITriggerableAction)container.Instantiate(type)).ToArray();
            // The sort is stable, so equal priorities keep their order of registration: 0, 5, 0
            // runs the second, the first, then the third.
            foreach (var action in actions.OrderByDescending(static action => action.Priority))
            {
                await action.Trigger();
            }
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            DevLogs.LogException(error);
        }
    }
}
