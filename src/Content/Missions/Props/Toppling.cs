using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>Makes the thing it is added to fall over to its right, and lie on its side.</summary>
/// <param name="radius">From its axis to the side on which it lies.</param>
internal sealed class Toppling(float radius) : Component
{
    private const float Seconds = 0.6f;
    private const float Angle = 93f;

    private Vector3 _position;
    private Quaternion _rotation;
    private float _time;

    protected override void OnStarted()
    {
        _position = Object.LocalPosition;
        _rotation = Object.LocalRotation;
    }

    protected override void OnFrame()
    {
        _time += Runtime.Clock.FrameTime;
        var share = MathF.Min(_time / Seconds, 1f);
        Object.LocalPosition = _position + Maths.Up * (radius * share);
        Object.LocalRotation = _rotation * Maths.Euler(0f, 0f, -Angle * share * share);
        IsEnabled = share < 1f;
    }
}
