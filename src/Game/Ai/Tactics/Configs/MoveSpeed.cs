namespace Skyline.Ai.Tactics.Configs;

/// <summary>The gait of a tactic.</summary>
public enum MoveSpeed
{
    /// <summary>As the unit's movement stats say.</summary>
    Default,
    Run,
    Walk,
}
