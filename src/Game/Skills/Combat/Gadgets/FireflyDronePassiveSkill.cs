/*
 * Runs a small state machine on ticks: two timers measure the time in and out of battle, and
 * _isSpawned tells whether drones were placed. OnTick spawns after one delay, despawns after the
 * other, and replaces the drones when the stats they were built from change. Spawn and Despawn are
 * the only places that change _isSpawned, and disabling the skill ends in Despawn too.
 */
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>The drone gadget: summons up to three drones in battle, and sends them away after it.</summary>
public sealed class FireflyDronePassiveSkill(FireflyDronePassiveSkillModel model, IUnit unit, ISummonsManager summonsManager)
    : AbstractPassiveSkill<FireflyDronePassiveSkillModel>(model, unit)
{
    /// <summary>Degrees from the hero's facing.</summary>
    private static readonly float[][] SpawnAnglesForDroneCount = [[0f], [-90f, 90f], [-90f, 0f, 90f]];

    private bool _isSpawned;
    private float _inBattleTime;
    private float _notInBattleTime;
    /// <summary>
    /// What the last Spawn was built from. A stat that Spawn newly reads belongs in CurrentStats as
    /// well, or placed drones won't follow its upgrades.
    /// </summary>
    private (int, float, bool) _lastSpawnedStats;

    /// <summary>
    /// The clamp keeps the index into the angle table valid: a stat of 0 gives 1 drone, 2 gives 3,
    /// and 5 still gives 3.
    /// </summary>
    private int DroneCount =>
        Math.Clamp((int)Unit.Stats.GetStat(StatsUtility.GADGET_FIREFLY_DRONE_COUNT) + 1, 1, SpawnAnglesForDroneCount.Length);

    private float ExtraShotDamage => Unit.Stats.GetStat(StatsUtility.GADGET_FIREFLY_DRONE_STRENGTH);

    private bool IsRocketShotAvailable => Unit.Stats.GetStat(StatsUtility.GADGET_FIREFLY_DRONE_ROCKET_SHOT) > 0f;

    private (int, float, bool) CurrentStats => (DroneCount, ExtraShotDamage, IsRocketShotAvailable);

    protected override void EnableOnUnit()
    {
    }

    protected override void DisableOnUnit() => Despawn();

    protected override void OnTick(float step)
    {
        // Placed drones hold copies of the stats, so an upgrade reaches them only by replacing
        // them. This runs before the battle check and so also works during the despawn delay.
        if (_isSpawned && _lastSpawnedStats != CurrentStats)
        {
            Despawn();
            Spawn();
        }

        if (Unit.State.InBattle.Value)
        {
            // The timer is compared before the step is added: with a delay of 1 and steps of 0.5,
            // the third tick spawns.
            if (!_isSpawned && _inBattleTime >= Model.FireflyDroneModel.SpawnDelay)
            {
                Spawn();
            }

            _inBattleTime += step;
            _notInBattleTime = 0f;
        }
        else
        {
            if (_notInBattleTime >= Model.FireflyDroneModel.DespawnDelay)
            {
                Despawn();
            }

            _inBattleTime = 0f;
            _notInBattleTime += step;
        }
    }

    private void Spawn()
    {
        var (body, ground) = (Unit.Body, LayerMask.Of(UnitUtils.EnvironmentLayer));
        foreach (var angle in SpawnAnglesForDroneCount[DroneCount - 1])
        {
            // Starts above the hero's height, so that slightly higher ground is still hit from
            // above.
            var above = body.Position + body.GetDeflectedForward(Maths.Up * angle) + Maths.Up;
            // An angle without ground below it gets no drone. If none finds ground, _isSpawned
            // stays false and the next tick in battle tries again.
            if (Runtime.Current.Physics.Raycast(above, -Maths.Up, float.PositiveInfinity, ground, out var hit, withTriggers: false))
            {
                var drone = Model.FireflyDroneModel with
                {
                    Summoner = Unit,
                    ExtraDamage = ExtraShotDamage,
                    IsRocketShotAvailable = IsRocketShotAvailable,
                };
                summonsManager.Spawn(hit.Point, Maths.LookRotation(body.Forward), drone);
                _isSpawned = true;
            }
        }

        _lastSpawnedStats = CurrentStats;
    }

    private void Despawn()
    {
        // Out of battle OnTick calls this on every tick past the delay; the flag lets only the
        // first one through.
        if (_isSpawned)
        {
            _isSpawned = false;
            summonsManager.DestroyAll<FireflyDroneModel>();
        }
    }
}
