namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>The squad of heroes between whom the player switches.</summary>
public sealed class SquadConfig
{
    public int MembersAmountLimit { get; set; }

    /// <summary>The part of earned attack power that the other heroes get, 0..1.</summary>
    public float AttackPowerIncomeScale { get; set; }

    /// <summary>The effect that plays when heroes are switched.</summary>
    public string? ChangeEffect { get; set; }

    /// <summary>The skill families that a switch may interrupt.</summary>
    public required string[] AvailableToInterruptFamilies { get; set; }
}
