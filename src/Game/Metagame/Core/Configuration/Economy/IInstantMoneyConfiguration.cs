namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the popup that offers cash for a quick tap.</summary>
public interface IInstantMoneyConfiguration
{
    bool IsEnabled { get; }

    int CashReward { get; }

    float CollectRewardTime { get; }

    /// <summary>A random cooldown in seconds until the next popup.</summary>
    float GetNextCooldownTime();
}
