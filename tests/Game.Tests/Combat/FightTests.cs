using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Combat;

public sealed class FightTests : IDisposable
{
    private readonly FightStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Units_stand_in_the_street()
    {
        var hero = _stage.SpawnHero();
        var enemy = _stage.SpawnEnemy("City_Melee_GangRed", new Vector3(0f, 0f, 3f));
        _stage.Play(1f);
        Assert.Equal("Enemy(1)_City_Melee_GangRed", enemy.Body.Transform!.Name);
        Assert.True(hero.State.IsOnGround);
        Assert.True(hero.CanUseSkill);
    }
}
