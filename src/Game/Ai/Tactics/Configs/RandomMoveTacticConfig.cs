using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="RandomMoveTactic"/>.</summary>
public sealed class RandomMoveTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Inner and outer radius of the ring around the target.</summary>
    public Vector2 TargetAreasRadius { get; init => field = ValidRing(value); }

    /// <summary>Inner and outer radius of the ring around the enemy: how far one walk leads.</summary>
    public Vector2 UnitAreasRadius { get; init => field = ValidRing(value); }

    /// <summary>Range of the pause at a reached point, in seconds.</summary>
    public Vector2 StayInPointDuration { get; init => field = Vector2.Max(value, Vector2.Zero); }

    private static Vector2 ValidRing(Vector2 radii) => Vector2.Max(radii with { Y = MathF.Max(radii.X, radii.Y) }, Vector2.Zero);
}
