using Skyline.Engine.Core.Numerics;

namespace Skyline.Combat.Reactions;

/// <summary>The unit pulses in a colour.</summary>
public sealed class PoisonHitReactionData : UnitReactionData
{
    public float Duration { get; set; }

    public Color Color { get; set; }
}
