/*
 * Holds the walk until a matching event has set a flag that OnUpdate polls. Events arrive through
 * HandleAnimationEvent, apart from the walk, so the flag carries the news between the two.
 */
using System.Collections;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Waits for an animator event; without a name, for any.</summary>
public sealed class WaitForAnimatorEventTaskNode : TwoSideSkillNode
{
    private bool _isHandledEvent;

    public StringSharedVariable? OutputEventName { get; init; }

    public StringSharedVariable WaitedEvent { get; init; } = new();

    public override void HandleAnimationEvent(string eventName)
    {
        if (string.IsNullOrEmpty(WaitedEvent.Value) || WaitedEvent.Value == eventName)
        {
            OutputEventName?.Value = eventName;
            _isHandledEvent = true;
        }
    }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        while (!_isHandledEvent)
        {
            yield return null;
        }
    }

    /// <summary>
    /// Events also reach the node while it is not running; clearing the flag here keeps an earlier
    /// one from ending this wait.
    /// </summary>
    protected override void OnEnter() => _isHandledEvent = false;

    protected override void OnExit() => _isHandledEvent = false;
}
