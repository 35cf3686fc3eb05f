using System.Numerics;
using Skyline.Content.Enemies.Gunner;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Tests.Combat.Weapons;

public sealed class WeaponLaserTests : IDisposable
{
    private readonly FightFixture _arena = new();

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData(-0.5f)]
    [InlineData(0f)]
    [InlineData(8f)]
    public void A_sight_ends_on_the_hero_also_if_its_gun_is_inside_him_or_past_him(float ahead)
    {
        var hero = _arena.SpawnHero();
        var gun = _arena.SpawnEnemy(GunnerDefinition.Rifle, Vector3.Zero).Weapons.CurrentWeapon!;
        _arena.Play(0.2f);
        gun.Aim(gun.Object.Position + Maths.Forward);
        hero.Body.Transform!.Position = gun.Laser!.Object.Position.Flat() + Maths.Forward * ahead;

        var end = gun.Laser.GetLaserHit(30f);

        Assert.InRange((end - hero.Body.Position).Flat().Length(), 0f, 0.6f);
    }
}
