/*
 * Holds a skill until the reaction given to Enter is no longer running; Exit drops the reaction,
 * which also ends a Play that still waits.
 */
using System.Collections;
using Skyline.Combat.Reactions;

namespace Skyline.Skills.Framework.States;

/// <summary>Waits until a unit has got over something.</summary>
public sealed class ReactionState : IPayloadState<IUnitReaction>
{
    private IUnitReaction? _reaction;

    public void Enter(IUnitReaction reaction) => _reaction = reaction;

    public void Exit() => _reaction = null;

    public IEnumerator Play()
    {
        // A null reaction never equals Running, so the loop ends.
        while (_reaction?.Status == SkillStatus.Running)
        {
            yield return null;
        }
    }

    public void Interrupt() => Exit();
}
