using Skyline.Content.City.Planning;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Areas;

namespace Skyline.Content.City.Water;

/// <summary>
/// Splashes whoever enters the water. Enemies who are knocked in are defeated: they can neither find a path out nor be reached there.
/// </summary>
internal sealed class WaterVolume(UnitDetectorAreaActions enemyActions) : Component
{
    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IUnit>() is not { IsActive: true } unit)
        {
            return;
        }

        unit.Animator.ShowEffect(WaterEffects.SplashTag, unit.Body.Position with { Y = CityPlan.WaterHeight + 0.05f });
        if (unit.Team == UnitType.Enemy)
        {
            enemyActions.TryStart(unit);
        }
    }
}
