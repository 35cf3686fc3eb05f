using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Tests.Animation;

public class SkeletonTests
{
    public static TheoryData<HumanProportions> Builds =>
    [
        new HumanProportions(),
        new HumanProportions { Height = 3f, Shoulders = 1.5f, Arms = 1.2f, Legs = 0.8f, Head = 0.8f },
        new HumanProportions { Height = 1.7f, Legs = 1.1f, Torso = 0.95f, Feet = 0.9f },
    ];

    [Theory]
    [MemberData(nameof(Builds))]
    public void A_body_of_any_build_stands_on_the_ground_and_is_the_same_on_both_sides(HumanProportions build)
    {
        var skeleton = new Skeleton(build);

        Assert.Equal(0.03f * build.Height / 1.8f, skeleton[HumanBone.RightToes].Y, 0.01f);
        Assert.InRange(skeleton[HumanBone.Head].Y, build.Height * 0.85f, build.Height * 0.93f);
        Assert.True(skeleton[HumanBone.RightHand].X > 0f, "The right hand lies at +x.");
        foreach (var bone in Enum.GetValues<HumanBone>())
        {
            var other = skeleton[bone.Mirrored()];
            Assert.Equal(skeleton[bone], other with { X = -other.X });
            Assert.Equal((int)bone, skeleton.IndexOf(bone.ToString()));
        }
    }

    [Fact]
    public void The_palette_moves_the_skin_with_its_bones()
    {
        var skeleton = new Skeleton();
        var pose = new Pose(skeleton);
        var palette = new Matrix4x4[skeleton.Count];
        pose[HumanBone.RightUpperArm] = Maths.Euler(0f, -90f, 0f);
        pose.HipsOffset = new Vector3(0f, 0.5f, 0f);

        pose.Solve();
        pose.WritePalette(palette);

        var hand = skeleton[HumanBone.RightHand];
        var moved = Vector3.Transform(hand, palette[(int)HumanBone.RightHand]);
        Assert.Equal(0f, Vector3.Distance(pose.ModelPositions[(int)HumanBone.RightHand], moved), 1e-4f);
        Assert.True(moved.Z > 0.4f && moved.Y > hand.Y + 0.49f, $"The arm should point ahead, half a metre higher: {moved}.");
    }
}
