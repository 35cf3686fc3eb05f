using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Units;

/// <summary>Keeps a marker beside somebody's head, like a speech bubble: a hero who runs up to the marker doesn't hide who is there.</summary>
internal sealed class SpeechMarker(float height) : Component
{
    private const float Aside = 1f;

    protected override void OnLateFrame()
    {
        var right = Runtime.Cameras.Output.Right.Flat().Normalized();
        Object.Position = Object.Parent!.Position + Maths.Up * height + right * Aside;
    }
}
