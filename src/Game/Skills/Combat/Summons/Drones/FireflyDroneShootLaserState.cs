using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Tethers the target with a laser, which stays on after the state is left.</summary>
public sealed class FireflyDroneShootLaserState(FireflyDroneState state, FireflyDroneModel model, Line laser)
    : FireflyDroneAbstractState(state, model)
{
    private const float MaxRayDistance = 100f;
    private const float Penetration = 0.5f;

    private readonly CoroutineContainer _laserRoutine = new();

    public override void Enter() => _laserRoutine.Start(Shine());

    private IEnumerator Shine()
    {
        laser.IsEnabled = true;
        var start = Now;
        var chest = State.Target?.GetChest();
        while (laser.IsAlive && chest.Exists() && State.Target is not null)
        {
            var origin = laser.Object.Position;
            var direction = (chest.Position - origin).Normalized();
            var length = Runtime.Current.Physics.Raycast(origin, direction, MaxRayDistance, Model.LaserLayerMask, out var hit)
                ? hit.Distance + Penetration
                : MaxRayDistance;
            var t = Now - start < Model.ReachTargetLaserDuration ? (float)(Now - start) / Model.ReachTargetLaserDuration : 1f;
            laser.Set(origin, origin + direction * (length * t * t));
            yield return null;
        }

        if (laser.IsAlive)
        {
            laser.IsEnabled = false;
        }
    }
}
