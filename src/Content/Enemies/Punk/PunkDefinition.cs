using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Graph;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Punk;

/// <summary>The flanker, who dashes in from the side.</summary>
public sealed class PunkDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_Melee_PunkRunning");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new PunkDesign()),
    ];

    public override int Health => 40;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, PunkClips.Stance, run: PunkClips.Run)
        .On(PunkClips.Rush, common.Clips[PunkClips.Crouch], common.Clips[PunkClips.Dash], common.Clips[PunkClips.Knee]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Preset(
        avatar,
        Physique.Light with { RunSpeed = 6.5f, Agility = 1.4f, Knockback = new Vector2(6f, 7f) },
        EnemyBehaviours.Melee(EnemyTactics.Flanker(), cooldown: 4.5f, AttackSeries.Of(CreateRush(), new Vector2(1f, 7f))));

    private static DashAttackSkillModel CreateRush() => new()
    {
        Key = "Rush",
        BreakPriority = HitPriority.Light,
        DashConfig = new DashConfig
        {
            PlayPrepare = true,
            PrepareAnimation = PunkClips.Rush[0],
            JumpAnimation = PunkClips.Rush[1],
            JumpCurve = Curve.Linear((0f, 0f), (1f, 1f)),
            JumpToTargetOffsetVector = new Vector2(1.4f, 1f),
            DamageAnimation = PunkClips.Rush[2],
            Damage = ComboHits.Light(PunkClips.Rush[2], 15f, hit: 1),
        },
    };
}
