using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>Makes the balloon it is added to tear itself loose and drift away with the wind.</summary>
internal sealed class LiftOff : Component
{
    private const float Acceleration = 3f;
    private const float HighestSpeed = 7f;
    private const float Ceiling = 90f;

    private static readonly Vector3 Wind = new(0.25f, 0f, 0.4f);

    private float _speed;

    protected override void OnFrame()
    {
        var seconds = Runtime.Clock.FrameTime;
        _speed = MathF.Min(_speed + Acceleration * seconds, HighestSpeed);
        Object.Position += (Maths.Up + Wind) * (_speed * seconds);
        Object.IsActive = Object.Position.Y < Ceiling;
    }
}
