using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Enemies.Thug;

/// <summary>A slouch with low fists, wild swings, and a flurry.</summary>
internal static class ThugClips
{
    public static readonly TriggerId Swing = new("ThugSwing");

    private const float Lunge = 0.45f;

    public static KeyframeClip Stance => EnemyClips.Stance("ThugStance", new(0f)
    {
        Hips = new(0f, -0.07f, 0f), Pelvis = new(2f, 14f, 0f), Waist = new(16f, -8f, 3f), Look = new(-2f, 0f, -6f),
        LeftArm = new(0.16f, -0.46f, 0.44f) { Grip = 1f, Shrug = 0.5f }, RightArm = new(0.24f, -0.52f, 0.30f) { Grip = 1f, Shrug = 0.5f },
        LeftLeg = EnemyClips.LeadFoot, RightLeg = EnemyClips.RearFoot,
    }, seconds: 1.1f, bob: 0.03f);

    public static GaitClip Swagger =>
        LocomotionClips.Walk with { Name = "ThugSwagger", Width = 0.05f, Sway = 0.06f, Twist = 13f, Bob = 0.035f };

    /// <summary>Cut short, because another swing follows.</summary>
    public static KeyframeClip OpeningRight => Right with { Name = "ThugOpeningRight", Length = 0.98f };

    public static KeyframeClip OpeningLeft => OpeningRight.Mirrored("ThugOpeningLeft");

    public static KeyframeClip Right => EnemyAttackClips.Haymaker.WithTell("ThugRight", EnemySounds.Grunt).WithStep(Lunge);

    /// <summary>Right, left and a kick in one go: only the first is announced.</summary>
    public static KeyframeClip Flurry
    {
        get
        {
            var (swing, kick) = (EnemyAttackClips.Haymaker.Keys, EnemyAttackClips.Kick.Keys);

            // Both fists have driven the victim back by then.
            var farKick = kick[3] with { Hips = new(-0.03f, -0.06f, 0.72f), LeftLeg = Leg.Planted(0.08f, 0.52f) with { Heel = 30f } };
            return new KeyframeClip("ThugFlurry", 2.15f)
            {
                Events =
                [
                    EnemySounds.Grunt.At(0.02f), .. MeleeClips.HitEvents(0.75f), .. MeleeClips.HitEvents(1.1f),
                    EnemySounds.Grunt.At(1.2f), .. MeleeClips.HitEvents(1.55f),
                ],
                Keys =
                [
                    swing[0], swing[1], swing[2], swing[3], swing[1].Mirrored().At(0.95f), swing[3].Mirrored().At(1.1f),
                    kick[2].At(1.4f), farKick.At(1.55f), kick[4].At(1.75f), kick[5].At(2.15f),
                ],
            }.WithStep(Lunge);
        }
    }
}
