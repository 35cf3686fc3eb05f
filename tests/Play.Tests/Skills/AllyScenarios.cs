using System.Collections;
using System.Numerics;
using Skyline.Content.Enemies.Thug;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Creation;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Skills;

/// <summary>Whoever a hero guards is safe from him, however close to his enemies.</summary>
public sealed class AllyScenarios
{
    private readonly GameDriver _player = new();
    private readonly SkillArena _arena;
    private readonly SkillStage _stage;

    public AllyScenarios()
    {
        _arena = new SkillArena(_player);
        _stage = new SkillStage(_player, _arena);
    }

    [Theory]
    [MemberData(nameof(SkillInterruptionScenarios.Heroes), MemberType = typeof(SkillInterruptionScenarios))]
    public void No_skill_hurts_a_bystander(string hero) => _player.Begin($"{hero} beside a friend")
        .Until("all skills are used", Run(UseAll(hero)), within: 600)
        .Run();

    private IEnumerable UseAll(string hero)
    {
        yield return _arena.Become(hero);
        var preset = _arena.Spawn(ThugDefinition.Blue, ahead: 6f).Stats.Preset;
        Vector3[] places =
            [Center + new Vector3(0.65f, 0f, 1.7f), Center + new Vector3(0.9f, 0f, 4.2f), Center + new Vector3(-0.5f, 0f, 7f)];
        var units = _player.Service<IUnitFactory>();
        IUnit[] friends = [.. places.Select(place => units.SpawnPlayerCompanion(preset, place, Quaternion.Identity))];
        foreach (var friend in friends)
        {
            friend.State.InitHealthLimit(10000);
            friend.IsActive = true;
        }

        List<string> hurts = [];
        foreach (var skill in _stage.FindSkills())
        {
            foreach (var (friend, place) in friends.Zip(places))
            {
                friend.State.ReceiveHealth(10000);
                friend.Body.Transform!.Position = place;
            }

            yield return _stage.Use(skill, 0f);
            yield return Until(() => _player.Skill == "", 4f);
            yield return Seconds(1f);
            hurts.AddRange(friends.Select(static friend => friend.State.HealthLimit.Value - friend.State.Health.Value)
                .Where(static lost => lost > 0).Select(lost => $"{skill.SkillKey} costs one {lost}"));
        }

        Assert.True(hurts.Count == 0, string.Join('\n', hurts));
    }
}
