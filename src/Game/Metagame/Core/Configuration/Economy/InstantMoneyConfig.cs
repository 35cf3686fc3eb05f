namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>The popup that offers cash for a quick tap.</summary>
public sealed class InstantMoneyConfig
{
    public bool IsEnabled { get; set; }

    public int CashReward { get; set; }

    /// <summary>Seconds in which the reward can be collected.</summary>
    public float CollectRewardTime { get; set; }

    public float MinCooldownTime { get; set; }

    public float MaxCooldownTime { get; set; }
}
