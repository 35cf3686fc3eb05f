namespace Skyline.Combat.Life;

/// <summary>How damaged a unit looks.</summary>
public enum UnitDamageStage
{
    Stage0,
    Stage1,
    Stage2,
    Stage3,
    Stage4,
}
