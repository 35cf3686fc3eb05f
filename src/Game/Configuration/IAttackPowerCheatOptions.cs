namespace Skyline.Configuration;

/// <summary>The debug panel's switch for ultimates that cost nothing.</summary>
public interface IAttackPowerCheatOptions
{
    bool UnlimitedPowerAttack { get; }
}
