namespace Skyline.Configuration.Settings;

/// <summary>What the strongest skills cost.</summary>
public interface IAttackPowerConfiguration
{
    int AttackPowerForUltimate { get; }
}
