using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Animation;

public sealed class SpringBonesTests : IDisposable
{
    private readonly Runtime _game = new(new ManualTimeSource());
    private readonly SceneObject _body = new("Body");
    private readonly Animator _animator;
    private readonly Skeleton _skeleton;

    public SpringBonesTests()
    {
        // A tail of half a metre that stands straight out from the back at rest.
        var chest = new Skeleton()[HumanBone.Chest];
        var first = Skeleton.HumanBoneCount;
        _skeleton = new Skeleton(null,
            new Bone("Tail0", (int)HumanBone.Chest, chest + new Vector3(0f, 0.2f, -0.15f)),
            new Bone("Tail1", first, chest + new Vector3(0f, 0.2f, -0.40f)),
            new Bone("Tail2", first + 1, chest + new Vector3(0f, 0.2f, -0.65f)));
        _animator = _body.Add(new Animator(_skeleton));
        _body.Add(new SpringBones(_animator));
        _game.Scenes.Add(_body);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_hangs_down_on_a_standing_body_and_keeps_its_length()
    {
        Move(Vector3.Zero, 240);

        Assert.True(Tail().Y < -0.35f, $"The tail hangs {Tail()}.");
        Assert.Equal(0.5f, Vector3.Distance(End(0), End(1)) + Vector3.Distance(End(1), End(2)), 1e-3f);
    }

    [Theory]
    [InlineData(0f)]
    [InlineData(130f)]
    public void It_flies_behind_a_running_body_whatever_way_it_faces(float heading)
    {
        _body.Rotation = Skyline.Engine.Core.Numerics.Maths.Euler(0f, heading, 0f);

        Move(_body.Forward * 12f, 120);

        Assert.True(Tail().Z < -0.3f, $"The tail flies {Tail()}.");
    }

    [Fact]
    public void Lunges_do_not_throw_it_above_its_knot_but_a_fall_lifts_it()
    {
        var highest = float.MinValue;
        for (var frame = 0; frame < 240; frame++)
        {
            Move(new Vector3(0f, 0f, frame % 40 < 10 ? 12f : 0f), 1);
            highest = MathF.Max(highest, Tail().Y);
        }

        Move(new Vector3(0f, -14f, 0f), 60);

        Assert.True(highest < 0.12f && Tail().Y > 0.3f, $"It rises {highest} in a lunge and {Tail().Y} in a fall.");
    }

    [Fact]
    public void A_teleport_does_not_stretch_it()
    {
        Move(Vector3.Zero, 60);
        _body.Position = new Vector3(500f, 80f, -300f);
        Move(Vector3.Zero, 1);

        Assert.True(Tail().Length() < 0.51f, $"The tail reaches {Tail()}.");
    }

    /// <summary>From the root of the tail to its end, in the body's own space.</summary>
    private Vector3 Tail() => End(2) - End(0);

    private Vector3 End(int joint) => _animator.Pose.ModelPositions[Skeleton.HumanBoneCount + joint];

    private void Move(Vector3 speed, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _body.Position += speed / 60f;
            _game.Frame(1f / 60f);
        }
    }
}
