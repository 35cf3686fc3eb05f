using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Throws a grenade that explodes where it lands.</summary>
public sealed class ThrowGrenadeSkill(IUnit unit, ThrowGrenadeSkillModel data, IConfigProviderService configProviderService)
    : AbstractThrowSkill<ThrowGrenadeSkillModel, GrenadeContainer>(unit, data, configProviderService)
{
    protected override SceneObject? Hand => Unit.Animator.GetBone(Data.SpawnProjectileBone);

    protected override GrenadeContainer CreateProjectileInHand()
    {
        var grenade = base.CreateProjectileInHand();
        grenade.SetSplashDamage(ConstructDamage(Data.Damage), Data.SplashRadius);
        return grenade;
    }
}
