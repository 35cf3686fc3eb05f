/*
 * Poses and clips for a fighter who crouches behind a shield: a stance, a walk, a flinch when he
 * blocks and a baton swing. Nearly all keys derive from Covered or its variant Raised, so a change
 * to Covered carries through the stance, the block and the swing. SwatDefinition ties the two
 * triggers to the block and swing clips.
 */
using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Swat;

/// <summary>Crouched behind the shield, which he opens only to strike.</summary>
internal static class SwatClips
{
    public static readonly TriggerId Block = new("ShieldBlock");
    public static readonly TriggerId Strike = new("SwatStrike");

    /// <summary>
    /// Static fields initialise from top to bottom, so the arms must stay above Covered, and
    /// Covered above Raised; otherwise the poses would copy values not yet set.
    /// </summary>
    private static readonly Arm ShieldUp = new(-0.05f, -0.8f, 0.44f) { Elbow = new(1f, 0f, 0.2f), Grip = 1f };
    private static readonly Arm ShieldAside = new(0.6f, -0.5f, 0.1f) { Grip = 1f };

    private static readonly PoseKey Covered = new(0f)
    {
        Hips = new(0f, -0.16f, 0f), Pelvis = new(6f, 26f, 0f), Waist = new(6f, 24f, 0f), Look = new(2f, 0f, 0f),
        LeftArm = ShieldUp, RightArm = new(0.4f, -0.45f, 0.1f) { Grip = 1f },
        LeftLeg = EnemyClips.LeadFoot, RightLeg = EnemyClips.RearFoot,
    };

    private static readonly PoseKey Raised = Covered with
    {
        Hips = new(0.04f, -0.06f, -0.1f),
        Pelvis = new(-2f, 30f, 0f),
        Waist = new(-14f, 16f, -6f),
        LeftArm = ShieldAside,
        RightArm = new(0.35f, 0.8f, -0.25f) { Elbow = new(1f, 0f, 0.3f), Grip = 1f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("SwatStance", Covered, seconds: 2f, bob: 0.012f);

    /// <summary>
    /// Copies the common walk and leaves that one unchanged for others.
    /// </summary>
    public static GaitClip Advance =>
        LocomotionClips.Walk with { Name = "SwatAdvance", Width = 0.06f, Sink = 0.14f, Twist = 1f, Bob = 0.008f };

    /// <summary>
    /// Lasts 0.45 seconds, the same as BlockDuration in SwatDefinition, so change both together.
    /// The sharp key at 0.06 drops the hips from -0.16 to -0.26 as the blow lands, and the slide
    /// back ends at 0.3.
    /// </summary>
    public static KeyframeClip Brace => new("SwatBrace", 0.45f)
    {
        Events = [WeaponSounds.ShieldClang.At(0f), new(0f, nameof(UnitAnimator.ShowDefendEffect))],
        Keys =
        [
            Covered with { Travel = Vector3.Zero },
            Covered.At(0.06f) with
            {
                IsSharp = true, Hips = new(0f, -0.26f, -0.08f), Look = new(16f, 0f, 0f), LeftArm = ShieldUp with { Ahead = 0.55f },
            },

            // As far as an attacker steps with each hit.
            Covered.At(0.3f) with { Travel = new(0f, 0f, -0.38f) },
        ],
    };

    /// <summary>
    /// Winds up until 0.72 and strikes at 0.85, where the hit events and the sharp key must stay at
    /// the same time. The shield arm is aside from 0.35 to 1.25, and the clip starts and ends in
    /// Covered to meet the stance.
    /// </summary>
    public static KeyframeClip Swing => new KeyframeClip("SwatSwing", 1.7f)
    {
        Events = [WeaponSounds.ShieldClang.At(0.05f), EnemySounds.Grunt.At(0.3f), .. MeleeClips.HitEvents(0.85f)],
        Keys =
        [
            Covered,
            Raised.At(0.35f),
            Raised.At(0.72f) with { Waist = new(-22f, 24f, -8f) },
            new(0.85f)
            {
                IsSharp = true, Hips = new(0f, -0.24f, 0.24f), Pelvis = new(14f, -16f, 0f), Waist = new(26f, -24f, 4f),
                RightArm = new(-0.14f, -0.15f, 0.95f) { Grip = 1f }, LeftLeg = Leg.Planted(0.08f, 0.5f),
            },
            new(1.25f) { Waist = new(32f, -34f, 4f), RightArm = new(-0.3f, -0.7f, 0.5f) { Grip = 1f }, LeftArm = ShieldAside },
            Covered.At(1.7f),
        ],
    }.WithStep(0.3f);
}
