namespace Skyline.Ai.Tokens;

/// <summary>What became of the attack that a token permits.</summary>
public enum AttackTokenStatus
{
    Ready,
    Used,
    Interrupted,
}
