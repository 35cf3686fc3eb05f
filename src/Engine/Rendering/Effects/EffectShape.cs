namespace Skyline.Engine.Rendering.Effects;

/// <summary>The shapes in the particle atlas.</summary>
public enum EffectShape
{
    /// <summary>A round dot with a clean edge.</summary>
    Dot,

    /// <summary>A soft round light.</summary>
    Glow,

    /// <summary>A thin circle.</summary>
    Ring,

    /// <summary>A cloud of three round lobes with a lit side.</summary>
    Puff,

    /// <summary>A star with four sharp points.</summary>
    Spark,

    /// <summary>A long drop, pointed at both ends.</summary>
    Streak,

    /// <summary>A jagged burst with an ink outline.</summary>
    Burst,

    /// <summary>A broken chip.</summary>
    Shard,

    /// <summary>Cracks that run out from a dent.</summary>
    Crack,

    /// <summary>A musical note with an ink outline.</summary>
    Note,
}
