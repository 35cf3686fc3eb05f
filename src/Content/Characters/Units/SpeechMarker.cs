using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Units;

/// <summary>
/// Keeps a marker beside somebody's head, like a speech bubble: a hero who runs up to the marker doesn't hide who is there.
/// </summary>
internal sealed class SpeechMarker(float height) : Component
{
    private const float Aside = 1.15f;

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
