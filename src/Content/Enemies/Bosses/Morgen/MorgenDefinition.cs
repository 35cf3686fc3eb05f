using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Throws;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>The chemist whose fog makes people sign things: a flask, then a step through the fog, then three flasks.</summary>
public sealed class MorgenDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossMorgen");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new MorgenDesign()),
    ];

    public override int Health => 368;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, MorgenClips.Stance, PersonalityClips.GracefulWalk)
            .WithStages(common.Clips, MorgenClips.Stance, MorgenClips.Open, MorgenClips.Rally, BossSounds.Bubbles)
            .On(MorgenClips.Toss, common.Clips[MorgenClips.Throw], common.Clips[MorgenClips.QuickThrow])
            .On(MorgenClips.Teleport, common.Clips[MorgenClips.Vanish], common.Clips[MorgenClips.Appear])
            .On(MorgenClips.Spill, common.Clips[MorgenClips.Smash]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var flask = Spills.CreateTemplate(
            "Flask", avatar.Model, CreateFlask(), BossEffects.Poison, BossSounds.GlassBreak, BossEffects.Fog);
        var range = AttackSeries.Within(13f);
        return Boss(
            avatar,
            Physique.Light with { RunSpeed = 5f },
            EnemyTactics.Flanker(),
            [
                new(AttackSeries.Of(CreateToss("Flask", flask, variant: 0, damage: 18f), range)),
                new(AttackSeries.Of(BossMoves.Teleport(MorgenClips.Teleport), range)
                    .Then(Burst("Ambush", MorgenClips.Spill, 36f, BossEffects.Fog))),
                new(AttackSeries.Of(CreateToss("FirstFlask", flask, variant: 0, damage: 10f), range)
                    .Then(CreateToss("SecondFlask", flask, variant: 1, damage: 10f)).Then(CreateToss("ThirdFlask", flask, variant: 1, damage: 10f))),
            ],
            Burst("Spill", MorgenClips.Spill, 38f, BossEffects.Fog),
            rest: 0.6f);
    }

    private static Mesh CreateFlask()
    {
        var glass = new MeshBuilder { Color = BossEffects.Poison }.Sphere(Vector3.Zero, new Vector3(0.17f));
        glass.Color = Color.White;
        return glass.Cylinder(new Vector3(0f, 0.14f, 0f), 0.18f, 0.045f, 0.06f).Build("Flask");
    }

    private static ThrowPoisonSkillModel CreateToss(string key, Template<PoisonContainer> flask, int variant, float damage) =>
        BossMoves.Toss(key, flask, MorgenClips.Toss[variant], damage, BossSounds.Bubbles, BossEffects.Poison * 2f);
}
