/*
 * Exposes the squad section of the configuration as read-only properties.
 */
namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <inheritdoc cref="IHeroSquadConfiguration"/>
public sealed class HeroSquadConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IHeroSquadConfiguration
{
    public int MembersAmountLimit => Config.SquadConfig.MembersAmountLimit;

    public float AttackPowerScale => Config.SquadConfig.AttackPowerIncomeScale;

    public string? ChangeEffect => Config.SquadConfig.ChangeEffect;

    /// <summary>
    /// Returns the configured array itself, so writing to an element would change the rule for
    /// later readers as well.
    /// </summary>
    public string[] AvailableToInterruptFamilies => Config.SquadConfig.AvailableToInterruptFamilies;
}
