using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Throws;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>Keeps away and throws grenades.</summary>
public sealed class ThrowerDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("Chinatown_Ranged");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new ThrowerDesign()),
    ];

    public override int Health => 38;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, ThrowerClips.Stance).On(ThrowerClips.Lob, common.Clips[ThrowerClips.Throw]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Preset(
        avatar, Physique.Light with { RunSpeed = 5f, Knockback = new Vector2(6f, 7f), SecondsDown = 1.1f },
        EnemyBehaviours.Ranged(EnemyTactics.Thrower(), cooldown: 3f, AttackSeries.Of(CreateLob(avatar.Model), new Vector2(6f, 13f))));

    private static ThrowGrenadeSkillModel CreateLob(CharacterModel holder) => new()
    {
        Key = "Lob",
        BreakPriority = HitPriority.Light,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 20f),
        ThrowObject = Grenades.CreateTemplate(holder),
        SpawnProjectileBone = HumanBone.RightHand,
        ThrowTrigger = ThrowerClips.Lob,
        OptimalThrowDistance = 9f,
        FlyDuration = 1.2f,
        MaxHeight = 4f,
        HeightCurve = EnemyAttacks.Arc(),
        Damage = ComboHits.Final(ThrowerClips.Lob, 18f),
        SplashRadius = Grenades.Blast,
    };
}
