namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Reads the rules of the squad.</summary>
public interface IHeroSquadConfiguration
{
    int MembersAmountLimit { get; }

    float AttackPowerScale { get; }

    string? ChangeEffect { get; }

    string[] AvailableToInterruptFamilies { get; }
}
