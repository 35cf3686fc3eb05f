using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Areas;

namespace Skyline.Content.City.Water;

/// <summary>
/// Splashes whoever enters the water, and at each step in it. Enemies who are knocked into the canal or the bay are defeated: they can
/// neither find a path out nor be reached there.
/// </summary>
/// <param name="height">That of the surface.</param>
internal sealed class WaterVolume(float height, UnitDetectorAreaActions? enemyActions = null) : Component
{
    private const float StepLength = 1.4f;

    private readonly List<(IUnit Unit, Vector3 LastStep)> _waders = [];

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IUnit>() is not { IsActive: true } unit)
        {
            return;
        }

        Splash(unit, WaterEffects.SplashTag);
        _waders.Add((unit, unit.Body.Position));
        if (unit.Team == UnitType.Enemy)
        {
            enemyActions?.TryStart(unit);
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        var unit = other.Object.Get<IUnit>();
        _waders.RemoveAll(wader => wader.Unit == unit || !wader.Unit.IsExist);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < _waders.Count; i++)
        {
            var (unit, last) = _waders[i];
            if (unit is { IsExist: true, State.IsOnGround: true } && (unit.Body.Position - last).Flat().Length() > StepLength)
            {
                Splash(unit, WaterEffects.StepTag);
                _waders[i] = (unit, unit.Body.Position);
            }
        }
    }

    private void Splash(IUnit unit, string effect) => unit.Animator.ShowEffect(effect, unit.Body.Position with { Y = height + 0.05f });
}
