/*
 * Builds the unit presets for three kinds of street fighter: light, armed and heavy. Each public
 * method picks a pace, one blow, the knockdown values and perhaps a weapon, and hands them to
 * Fighter, which fills in what they all share. Fighter has MakeAttack wrap the blow in a skill,
 * then lists that skill both among the unit's skills and in the series its behaviour plays. The
 * avatar's name is the key throughout, so two presets made from avatars of the same name would
 * share their ids.
 */
using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Groups;
using Skyline.Combat.Damage;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Characters.Units;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Movement;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The people who make trouble in the streets: light, armed and heavy ones.</summary>
public static class StreetFighters
{
    /// <summary>
    /// Used by Light and Armed alike, so a change moves both. These numbers are kept apart from
    /// those in Physique, and editing one does not alter the other.
    /// </summary>
    private static readonly MovementStats Pace = new()
    {
        WalkSpeed = 2f, RunSpeed = 4.5f, RotateAcceleration = 480f, MovementSpeedAcceleration = 14f, MovementSpeedFading = 18f,
    };

    /// <summary>
    /// Slower to respond as well as to run: turning falls to 300 of 480, about 0.63 of Pace, and
    /// acceleration to 9 of 14, about 0.64.
    /// </summary>
    private static readonly MovementStats HeavyPace = new()
    {
        WalkSpeed = 1.6f, RunSpeed = 3.4f, RotateAcceleration = 300f, MovementSpeedAcceleration = 9f, MovementSpeedFading = 14f,
    };

    public static UnitPreset Light(Avatar avatar) => Fighter(avatar, Pace, Haymaker(), forward: 5f, up: 7f, secondsDown: 0.8f);

    /// <summary>
    /// The pistol goes into the unit's weapons and sets the stance, but the one skill the preset
    /// lists is the kick.
    /// </summary>
    public static UnitPreset Armed(Avatar avatar, StreetWeapons weapons) =>
        Fighter(avatar, Pace, Kick(), forward: 6f, up: 7f, secondsDown: 1.1f, weapons.Pistol(avatar.Model), CommonAnimations.GunIdle);

    /// <summary>
    /// Names radius to skip over stance, which therefore stays GuardIdle even with the baton in
    /// hand.
    /// </summary>
    public static UnitPreset Heavy(Avatar avatar, StreetWeapons weapons) =>
        Fighter(avatar, HeavyPace, Smash(), forward: 3f, up: 5f, secondsDown: 0.5f, weapons.Baton(avatar.Model), radius: 0.45f);

    private static DamageObject Haymaker() => ComboHits.Light(Triggers.StreetAttack[0], 14f, 0);

    private static DamageObject Kick() => ComboHits.Light(Triggers.StreetAttack[1], 12f, 1);

    private static DamageObject Smash() => ComboHits.Final(Triggers.StreetAttack[2], 20f);

    /// <summary>
    /// The values forward and up form the launch velocity of a knockdown, and secondsDown is how
    /// long the fighter then lies on the ground. A null weapon gives an empty weapon list.
    /// </summary>
    private static UnitPreset Fighter(
        Avatar avatar, MovementStats pace, DamageObject blow, float forward, float up, float secondsDown,
        WeaponPreset? weapon = null, int stance = CommonAnimations.GuardIdle, float radius = 0f)
    {
        // Made once and used twice below, so that the skill the behaviour calls for is the very
        // one the unit owns.
        var attack = MakeAttack(avatar.Name, blow);
        return new UnitPreset
        {
            SecretUniqueKey = avatar.Name,
            Id = new UnitId(avatar.Name),
            Skin = new Skin(avatar.Name, avatar.Template),
            IdleStyle = stance,
            EnableRelaxStyle = true,
            IdleRelaxSpecial = [2, 3, 4],
            ColliderRadius = radius,
            Movement = pace,
            Stats = new UnitStats
            {
                StaticStats = BodyStats.Knockback(forward, up),
                DynamicStats = [new Stat(StatsUtility.GROUND_HIT_DURATION, secondsDown)],
            },
            Skills = new SkillsList { ActiveSkills = [new ActiveSkillContainer(attack)] },
            Weapons = weapon is null ? [] : [weapon],
            BehaviourConfig = new EnemyBehaviourConfig
            {
                GroupId = BotGroupUtility.Melee,
                AttackSeriesCooldown = 2.5f,
                MovementTactics = EnemyTactics.Crowd(),
                EnemyBehaviourConfiguration = EnemyPerception.Make(),
                Series = [new() { Skills = [new() { Skill = attack, Delay = new(0.1f, 0.2f), UseSkillDistance = new(-0.3f, 0.7f) }] }],
            },
        };
    }

    /// <summary>
    /// A combo of a single blow, keyed by the avatar's name.
    /// </summary>
    private static AttackSkillModel MakeAttack(string id, DamageObject blow) =>
        new ComboModel { OptimalUsageDistance = new Vector2(0f, 2f), Attacks = [blow] }
            .InitModel(new AttackSkillModel { Key = id, BreakPriority = 1 });
}
