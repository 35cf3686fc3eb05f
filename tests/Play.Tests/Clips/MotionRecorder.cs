using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.TestSupport;

namespace Skyline.Play.Tests.Clips;

/// <summary>Measures pops and foot sliding of the hero's model, and camera jolts, frame by frame.</summary>
internal sealed class MotionRecorder(GameDriver player)
{
    private static readonly HumanBone[] Ends = [HumanBone.LeftToes, HumanBone.RightToes, HumanBone.LeftHand, HumanBone.RightHand];

    private readonly Vector3[] _places = new Vector3[Ends.Length];
    private readonly List<float> _slowerFoot = [];
    private Vector3 _body;
    private Vector3 _view;
    private Vector3 _viewTurn;
    private int _frames;

    /// <summary>Largest per-frame movement of a hand or foot relative to the body, in metres.</summary>
    public float LongestStep { get; private set; }

    /// <summary>Largest per-frame change of the camera's angular velocity, in degrees.</summary>
    public float HardestJolt { get; private set; }

    /// <summary>Metres a second of the slower foot, in the fifth of all frames in which it is slowest.</summary>
    public float Slide => _slowerFoot.Order().ElementAt(_slowerFoot.Count / 5);

    /// <summary>A hand in a somersault goes half a metre in a frame; what goes farther has jumped.</summary>
    public bool IsSmooth => LongestStep < 0.55f && HardestJolt < 2f;

    /// <summary>To be called once a frame; false if the camera is in a house.</summary>
    public bool Sample()
    {
        var skin = player.Hero.Animator.SkinTransform!;
        var pose = skin.Require<Animator>().Pose;
        var slower = float.MaxValue;
        for (var i = 0; i < Ends.Length; i++)
        {
            var position = skin.Position + Vector3.Transform(pose.ModelPositions[(int)Ends[i]], skin.Rotation);
            var step = position - _places[i];
            _places[i] = position;
            if (_frames > 0)
            {
                LongestStep = MathF.Max(LongestStep, (step - (player.Position - _body)).Length());
                slower = i < 2 ? MathF.Min(slower, step.Length() / Runtime.Current.Clock.FrameTime) : slower;
            }
        }

        var camera = Runtime.Current.Cameras.Output;
        var turn = camera.Forward - _view;
        HardestJolt = ++_frames > 2 ? MathF.Max(HardestJolt, float.RadiansToDegrees((turn - _viewTurn).Length())) : 0f;
        _body = player.Position;
        _view = camera.Forward;
        _viewTurn = turn;
        _slowerFoot.Add(slower);
        return GameDriver.Plan.HeightAt(new Vector2(camera.Position.X, camera.Position.Z)) < camera.Position.Y;
    }

    public override string ToString() => $"longest step {LongestStep:0.00} m, slide {Slide:0.00} m/s, hardest jolt {HardestJolt:0.0}°";
}
