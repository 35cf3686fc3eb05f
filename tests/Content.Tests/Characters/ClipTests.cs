using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Tests.Characters;

public class ClipTests
{
    private const float Frame = 1f / SkeletalClip.FrameRate;

    /// <summary>No hand or foot of a hero is faster, in metres a second.</summary>
    private const float FastestHand = 45f;

    [Fact]
    public void No_clip_is_broken_anywhere()
    {
        var plans = Plans();
        Assert.NotEmpty(plans);
        Assert.Empty(plans.GroupBy(p => p.Name).Where(g => g.Count() > 1).Select(g => $"Two properties return a clip named {g.Key}."));

        var faults = new List<string>();
        var pose = new Pose(new Skeleton());
        foreach (var clip in plans.Select(static p => p.Bake()))
        {
            var before = BonePositions(clip, pose, 0f);
            for (var time = Frame; time <= clip.Length; time += Frame)
            {
                Compare(clip, time, before, before = BonePositions(clip, pose, time), faults);
            }

            if (clip.Loops)
            {
                Compare(clip, 0f, before, BonePositions(clip, pose, 0f), faults);
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Standing_feet_are_on_the_ground_and_no_gait_slides_or_locks_a_knee()
    {
        var pose = new Pose(new Skeleton());
        foreach (var gait in Plans().OfType<GaitClip>().Where(static g => g.Tilt == default))
        {
            var clip = gait.Bake();
            var before = BonePositions(clip, pose, 0f);
            var deepest = float.MaxValue;
            for (var time = Frame; time < clip.Length; time += Frame)
            {
                var positions = BonePositions(clip, pose, time);
                foreach (var toes in new[] { (int)HumanBone.LeftToes, (int)HumanBone.RightToes })
                {
                    deepest = MathF.Min(deepest, positions[toes].Y);
                    if (positions[toes].Y < 0.034f && before[toes].Y < 0.034f)
                    {
                        var step = (positions[toes] - before[toes]).Flat() / Frame + clip.Velocity;
                        Assert.True(step.Length() < 0.25f + clip.Velocity.Length() * 0.1f, $"{clip.Name} slides by {step} at {time} s.");
                    }
                }

                var (hip, knee, ankle) = (positions[(int)HumanBone.LeftUpperLeg], positions[(int)HumanBone.LeftLowerLeg],
                    positions[(int)HumanBone.LeftFoot]);
                Assert.True(Maths.Angle(knee - hip, ankle - knee) > 6f, $"{clip.Name} locks a knee at {time} s.");
                before = positions;
            }

            Assert.InRange(deepest, 0f, 0.05f);
        }
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(45f)]
    [InlineData(-90f)]
    public void On_a_wall_a_foot_either_holds_or_is_clear_of_it(float degrees)
    {
        var (gait, pose) = (TraversalClips.WallRun(degrees), new Pose(new Skeleton()));
        var clip = gait.Bake();
        var travel = Vector3.Transform(Maths.Up, Maths.Euler(0f, 0f, -degrees)) * clip.Velocity.Length();
        var toes = Enumerable.Range(0, (int)(clip.Length / Frame))
            .Select(frame => BonePositions(clip, pose, frame * Frame)[(int)HumanBone.LeftToes]).ToList();
        var wall = toes.Max(static position => position.Z);
        var slides = toes.Zip(toes.Skip(1))
            .Where(step => MathF.Min(step.First.Z, step.Second.Z) > wall - 0.06f)
            .Select(step => ((step.Second - step.First) / Frame + travel).Length()).ToList();

        Assert.Equal(gait.Foothold.Z, wall, 0.1f);
        Assert.NotEmpty(slides);
        Assert.All(slides, static slide => Assert.InRange(slide, 0f, 2f));
    }

    [Fact]
    public void All_sets_agree_on_their_triggers_and_every_attack_strikes()
    {
        var table = new TriggerTable(new Cast().AnimationSets, "check4Hit");

        var weak = table.Timings.Where(t => t.Trigger is "Attack" or "AirAttack" or "ArmedAttack" or "Shoot" && t.AfterHit <= 0f);
        Assert.Empty(weak);
        Assert.NotNull(table.Find("WebSwing", 1));
        string[] reactions = ["Hit", "KnockDown_Up", "KnockDown_Down", "KnockDown_End", "StandUp", "DeathTrigger"];
        Assert.All(reactions, t => Assert.NotNull(table.Find(t, 0)));
    }

    [Fact]
    public void Each_blow_of_a_hero_lands_on_whoever_stands_before_him()
    {
        (KeyframeClip Clip, HumanBone Limb)[] blows =
        [
            (MeleeClips.Jab, HumanBone.LeftFingers), (MeleeClips.Cross, HumanBone.RightFingers), (MeleeClips.Hook, HumanBone.LeftFingers),
            (MeleeClips.TurningKick, HumanBone.RightToes), (MeleeClips.Uppercut, HumanBone.RightFingers),
            (HeavyAttackClips.Backhand, HumanBone.RightFingers), (HeavyAttackClips.Sweep, HumanBone.RightToes),
            (HeavyAttackClips.AxeKick, HumanBone.RightToes),
        ];
        var pose = new Pose(new Skeleton());
        Assert.All(blows, blow =>
        {
            var limb = BonePositions(blow.Clip.Bake(), pose, blow.Clip.HitTime())[(int)blow.Limb];
            Assert.True(MathF.Abs(limb.X) < 0.2f && limb.Y < 1.75f && limb.Z > 0.75f, $"{blow.Clip.Name} hits {limb}.");
        });
    }

    private static List<IClipSource> Plans() =>
    [
        .. typeof(LocomotionClips).Assembly.GetTypes()
            .SelectMany(static t => t.GetProperties())
            .Where(static p => p.PropertyType.IsAssignableTo(typeof(IClipSource)) && p.GetMethod!.IsStatic)
            .Select(static p => (IClipSource)p.GetValue(null)!),
        TraversalClips.WallRun(0f), TraversalClips.WallRun(-45f), TraversalClips.WallRun(90f),
    ];

    private static Vector3[] BonePositions(SkeletalClip clip, Pose pose, float time)
    {
        clip.Sample(pose, time);
        return pose.ModelPositions.ToArray();
    }

    private static void Compare(SkeletalClip clip, float time, Vector3[] before, Vector3[] now, List<string> faults)
    {
        for (var i = 0; i < now.Length; i++)
        {
            var speed = Vector3.Distance(before[i], now[i]) / Frame;
            if (!(speed < FastestHand))
            {
                faults.Add($"{clip.Name} at {time:F2} s: {(HumanBone)i} goes {speed:F0} m/s");
                return;
            }
        }
    }
}
