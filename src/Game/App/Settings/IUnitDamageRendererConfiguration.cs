using Skyline.Combat.Life;

namespace Skyline.App.Settings;

/// <summary>Tells how battered a unit looks.</summary>
public interface IUnitDamageRendererConfiguration
{
    UnitDamageStage GetDamageStage(float damagePercent);
}
