using Skyline.Combat.Life;

namespace Skyline.Configuration.Settings;

/// <summary>Maps lost health to a unit's visual damage stage.</summary>
public interface IUnitDamageRendererConfiguration
{
    UnitDamageStage GetDamageStage(float damagePercent);
}
