namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>How easily enemies hand on the turn to attack.</summary>
public sealed class TokenTransferConfig
{
    /// <summary>By how much another enemy has to be the better attacker.</summary>
    public float TokenTransferCost { get; set; }
}
