using Skyline.Combat.Projectiles;

namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Fires one shot at the target.</summary>
public class FireflyDroneShootState(FireflyDroneState state, FireflyDroneModel model) : FireflyDroneAbstractState(state, model)
{
    public override void Enter() => Shoot(Model.ShotData, Model.ExtraDamage);

    protected Projectile Shoot(StunTurretShotData shot, float extraDamage)
    {
        State.LastShotTime = Now;
        return shot.Fire(State.Gun, State.Target!, Model.Summoner, Model.BreakPriority, extraDamage);
    }
}
