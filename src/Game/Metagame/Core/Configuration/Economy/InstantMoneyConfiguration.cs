/*
 * Reads the settings of the instant cash popup and draws the pause before the next one.
 */
using Skyline.Utilities.Randomness;

namespace Skyline.Metagame.Core.Configuration.Economy;

/// <inheritdoc cref="IInstantMoneyConfiguration"/>
public sealed class InstantMoneyConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IInstantMoneyConfiguration
{
    public bool IsEnabled => InstantMoney.IsEnabled;

    public int CashReward => InstantMoney.CashReward;

    public float CollectRewardTime => InstantMoney.CollectRewardTime;

    private InstantMoneyConfig InstantMoney => Config.InstantMoney;

    /// <summary>
    /// Uses the default random service, not one passed in by the caller. Each call draws again, so
    /// keep the result for as long as the cooldown runs.
    /// </summary>
    public float GetNextCooldownTime() =>
        RandomServiceProvider.GetDefault().Range(InstantMoney.MinCooldownTime, InstantMoney.MaxCooldownTime);
}
