namespace Skyline.Metagame.Core.Configuration.Enemies;

/// <summary>The cost of passing the attack token between enemies.</summary>
public sealed class TokenTransferConfig
{
    /// <summary>How much higher another enemy must score to take the token.</summary>
    public float TokenTransferCost { get; set; }
}
