/*
 * Maps animation event names to actions that pin or release a limb through IK. The constructor
 * fills one table from both event sets, and HandleAnimatorEvent looks names up in it;
 * AttachBonePosition can also be called directly.
 */
using Skyline.Engine.Animation;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>Pins a climber's hands and feet to the wall and releases them, as his animation events say.</summary>
public sealed class WallGrip
{
    /// <summary>
    /// Attach and free events share this table, so a name may occur only once across both.
    /// </summary>
    private readonly Dictionary<string, Action> _animatorActions = [];
    private readonly IUnit _unit;
    private readonly float _ikPower;

    /// <exception cref="ArgumentException">An event name is used twice.</exception>
    public WallGrip(
        IUnit unit, IEnumerable<KeyValuePair<Limb, string>> attachEvents, IEnumerable<KeyValuePair<Limb, string>> freeEvents,
        float ikPower, float attachDuration, float freeDuration)
    {
        _unit = unit;
        _ikPower = ikPower;
        foreach (var (limb, name) in attachEvents)
        {
            _animatorActions.Add(name, () => AttachBonePosition(limb, attachDuration));
        }

        foreach (var (limb, name) in freeEvents)
        {
            _animatorActions.Add(name, () => FreeBonePosition(limb, freeDuration));
        }
    }

    /// <summary>
    /// Events without an entry are ignored, so the listener can pass on whatever the animator
    /// raises.
    /// </summary>
    public void HandleAnimatorEvent(string eventName) => _animatorActions.GetValueOrDefault(eventName)?.Invoke();

    public void AttachBonePosition(Limb goal, float duration)
    {
        if (_unit.Animator.IK?.GetPosition(goal) is { } constraint)
        {
            constraint.SetWeight(_ikPower, duration);
            // The wall point is taken once, at the moment of the call; it does not follow later
            // movement.
            constraint.SetPosition(_unit.Detector.ClimbBonePosition(goal));
        }
    }

    /// <summary>
    /// Fades the weight to zero and leaves the pinned position as it was.
    /// </summary>
    private void FreeBonePosition(Limb goal, float duration) => _unit.Animator.IK?.GetPosition(goal).SetWeight(0f, duration);
}
