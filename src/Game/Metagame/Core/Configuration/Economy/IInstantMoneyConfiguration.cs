namespace Skyline.Metagame.Core.Configuration.Economy;

/// <summary>Reads the popup that offers cash for a quick tap.</summary>
public interface IInstantMoneyConfiguration
{
    bool IsEnabled { get; }

    int CashReward { get; }

    float CollectRewardTime { get; }

    /// <summary>Draws how many seconds pass until the popup comes again.</summary>
    float GetNextCooldownTime();
}
