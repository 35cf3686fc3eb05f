using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation.Wings;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation.Animation;

public sealed class WingsSuitTests : GameTest
{
    [Theory]
    [InlineData(0f, 0f)]
    [InlineData(45f, 30f)]
    [InlineData(80f, 30f)]
    [InlineData(-30f, -8f)]
    public void The_wings_bend_with_the_climb_up_to_the_attack_angle(float climb, float expectedYaw)
    {
        var bone = new SceneObject("Wing");
        var wings = new WingsSuit
        {
            CurrentPose = Pose(0f), GlidingPose = Pose(0f), AttackUpPose = Pose(30f), AttackDownPose = Pose(-12f),
            CurveAlphaProgress = Curve.Constant(1f),
        };

        wings.SetTilt(Vector3.Transform(Maths.Forward, Maths.Euler(-climb, 0f, 0f)));

        Assert.Equal(expectedYaw, Maths.DeltaAngle(0f, Maths.Heading(bone.Forward)), 0.1f);

        WingsPose Pose(float yaw) => new("Pose", new TransformRotationState(bone) { LocalRotation = Maths.Euler(0f, yaw, 0f) });
    }
}
