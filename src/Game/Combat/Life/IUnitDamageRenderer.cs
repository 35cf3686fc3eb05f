namespace Skyline.Combat.Life;

/// <summary>Shows damage stages on a unit's model.</summary>
public interface IUnitDamageRenderer
{
    void SetDamageStage(UnitDamageStage damageStage);
}
