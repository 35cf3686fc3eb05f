/*
 * Defines the riot shield enemy: its look, health, animations and unit preset. CreateAnimations
 * ties the triggers in SwatClips to clips, and CreateUnit names the same triggers in its block and
 * strikes, so a trigger used in one needs its counterpart in the other.
 */
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Swat;

/// <summary>A wall behind a riot shield.</summary>
public sealed class SwatDefinition : EnemyDefinition
{
    public static readonly UnitId Id = new("City_ShieldandBaton_Swat");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new SwatDesign()),
    ];

    public override int Health => 70;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, SwatClips.Stance, SwatClips.Advance)
        .On(SwatClips.Block, new AnimatorAction(common.Clips[SwatClips.Brace]) { FadeIn = 0.05f })
        .On(SwatClips.Strike, common.Clips[SwatClips.Swing]);

    /// <summary>
    /// Takes walking speed, agility and knockdown from Physique.Heavy. The ordinary attack and the
    /// payback after two hits use the same blow under different keys.
    /// </summary>
    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Preset(
        avatar,
        Physique.Heavy with { RunSpeed = 3f, Radius = 0.4f },
        EnemyBehaviours.Melee(EnemyTactics.Wall(), cooldown: 2.5f, AttackSeries.Of(CreateStrike("Strike"), EnemyAttacks.MeleeRange)),
        armory.Baton(avatar.Model),
        new SkillsList { PassiveSkills = [new AddAttributesModel { Attributes = [UnitAttributesUtility.IgnoreDropWeapon] }] }
            .WithBlock(new BlockSkillModel { Key = "Block", BlockAnimation = SwatClips.Block, BlockDuration = 0.45f })
            .WithRetaliation(CreateStrike("Payback"), afterHits: 2, cooldown: 0f));

    /// <summary>
    /// Builds a new skill on each call; the key is all that differs between the two callers.
    /// </summary>
    private static AttackSkillModel CreateStrike(string key) =>
        EnemyAttacks.Melee(key, HitPriority.Heavy, ComboHits.Light(SwatClips.Strike, 17f, hit: 0));
}
