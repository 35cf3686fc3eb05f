using System.Numerics;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Presentation.Cameras;

/// <summary>How the player turns the camera in this frame.</summary>
public interface IRotationInput
{
    IReactiveProperty<Vector2> Swipe { get; }

    IReactiveProperty<bool> IsScreenTouched { get; }
}
