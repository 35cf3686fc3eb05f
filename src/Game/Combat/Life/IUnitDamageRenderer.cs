namespace Skyline.Combat.Life;

/// <summary>Shows on a unit's body how battered it is.</summary>
public interface IUnitDamageRenderer
{
    void SetDamageStage(UnitDamageStage damageStage);
}
