/*
 * Yields a single wait to whoever drives OnUpdate, and is done when it is resumed.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Waits for a span of game time.</summary>
public sealed class WaitForSecondsTaskNode : TwoSideSkillNode
{
    public required FloatSharedVariable Duration { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        // Duration is read when the wait begins; a later change does not alter a wait under way.
        yield return Wait.Seconds(Duration.Value);
    }
}
