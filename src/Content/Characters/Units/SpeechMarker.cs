using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Units;

/// <summary>Keeps a marker at somebody's head, like a speech bubble.</summary>
internal sealed class SpeechMarker(float height) : Component
{
    /// <summary>So far that the bubble's tail ends over the middle of his head.</summary>
    private const float Aside = 0.24f;

    /// <summary>Metres from the camera within which the marker grows no more, and moves closer to the head instead.</summary>
    private const float FullSizeDistance = 9f;

    protected override void OnLateFrame()
    {
        var camera = Runtime.Cameras.Output;
        var head = Object.Parent!.Position + Maths.Up * height;
        var size = Math.Min(Vector3.Distance(camera.Position, head) / FullSizeDistance, 1f);
        Object.Position = head + camera.Right.Flat().Normalized() * (Aside * size);
        Object.LocalScale = new Vector3(size);
    }
}
