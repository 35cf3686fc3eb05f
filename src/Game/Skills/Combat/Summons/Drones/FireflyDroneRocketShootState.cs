namespace Skyline.Skills.Combat.Summons.Drones;

/// <summary>Fires the rocket that the hero's skill asked for.</summary>
public sealed class FireflyDroneRocketShootState(FireflyDroneState state, FireflyDroneModel model) : FireflyDroneShootState(state, model)
{
    public override void Enter()
    {
        State.NeedToShootRocket = false;
        Shoot(Model.RocketData, extraDamage: 0f).SetExplosionEffect(Model.RocketExplosionEffect);
    }
}
