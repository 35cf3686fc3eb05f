namespace Skyline.Combat.Life;

/// <summary>How battered a unit looks.</summary>
public enum UnitDamageStage
{
    Stage0,
    Stage1,
    Stage2,
    Stage3,
    Stage4,
}
