using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Rushes;
using Skyline.Skills.Graph;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Grappler;

/// <summary>Leaps at his target with his arms wide.</summary>
public sealed class GrapplerDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_Melee_Sporty");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new GrapplerDesign()),
    ];

    public override int Health => 60;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, GrapplerClips.Stance, GrapplerClips.Prowl).On(
            GrapplerClips.Pounce,
            common.Clips[GrapplerClips.Spread], common.Clips[GrapplerClips.Leap], common.Clips[GrapplerClips.Tackle],
            common.Clips[GrapplerClips.Pound], common.Clips[GrapplerClips.GetOff], common.Clips[GrapplerClips.Miss]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Preset(
        avatar, Physique.Light with { RunSpeed = 5f },
        EnemyBehaviours.Melee(EnemyTactics.Grappler(), cooldown: 8f, AttackSeries.Of(CreatePounce(), new Vector2(1.5f, 6f))));

    private static JumpToTargetSkillModel CreatePounce() => new()
    {
        Key = "Pounce",
        BreakPriority = HitPriority.Heavy,
        JumpConfig = new DashConfig
        {
            PrepareAnimation = GrapplerClips.Pounce[0],
            JumpAnimation = GrapplerClips.Pounce[1],
            JumpCurve = Curve.Linear((0f, 0f), (1f, 1f)),
            DamageAnimation = GrapplerClips.Pounce[2],
            Damage = Pin(7f),
        },
        AttackCombo = new ComboModel { UseSingleAnimation = true, SingleAnimation = GrapplerClips.Pounce[3], Attacks = [Pin(5f), Pin(5f)] },
        AttacksCompleteAnimation = GrapplerClips.Pounce[4],
        CompleteAttacksDamage = Pin(7f),
        FailJumpAnimation = GrapplerClips.Pounce[5],
    };

    /// <summary>A hit that puts its victim flat on the ground below.</summary>
    private static DamageObject Pin(float damage)
    {
        var hit = ComboHits.Light(GrapplerClips.Pounce[3], damage, hit: 0);
        hit.Reactions.Reactions[0] = new FallDownReactionData();
        hit.Data.Attributes.Add(DamageAttributesUtility.CanAttackLayingTargets);
        return hit;
    }
}
