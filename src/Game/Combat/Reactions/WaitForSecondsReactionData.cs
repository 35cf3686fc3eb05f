/*
 * Carries the time that WaitForSecondsReaction waits before it completes.
 */
namespace Skyline.Combat.Reactions;

/// <summary>Waits.</summary>
public sealed class WaitForSecondsReactionData : UnitReactionData
{
    public float Duration { get; set; }
}
