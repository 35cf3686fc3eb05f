using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Models;

/// <summary>Keeps a sign over somebody's head clear of the screen's edges and of the HUD in its corners.</summary>
internal sealed class SignInView(Vector3 place) : Component
{
    /// <summary>Whoever is farther outside is pointed at by a marker. Both this and the bounds below are shares of the screen.</summary>
    private const float Slack = 0.3f;

    /// <summary>Metres before the camera. Nearer effects fade.</summary>
    private const float LeastDepth = 4.5f;

    protected override void OnAfterCameras()
    {
        Object.LocalPosition = place;
        var camera = Runtime.Cameras.Output;
        var seen = camera.WorldToViewport(Object.Position);
        if (seen is not { X: > 0f and < 1f, Y: > -Slack and < 1f + Slack, Z: > 0f })
        {
            return;
        }

        // The skill buttons, and the higher one for the ultimate; the hero's health and the menu; the squad and the counter of hits.
        var floor = 0.08f + 0.2f * Maths.InverseLerp(0.74f, 0.8f, seen.X) + 0.12f * Maths.InverseLerp(0.86f, 0.91f, seen.X);
        var ceiling = 0.92f - 0.17f * (Maths.InverseLerp(0.36f, 0.3f, seen.X) + Maths.InverseLerp(0.74f, 0.8f, seen.X))
            - 0.14f * Maths.InverseLerp(0.2f, 0.15f, seen.X) - 0.2f * Maths.InverseLerp(0.8f, 0.86f, seen.X);
        var height = Math.Clamp(seen.Y, floor, ceiling);
        var metre = camera.WorldToViewport(Object.Position + camera.Up).Y - seen.Y;
        var line = Object.Position + camera.Up * ((height - seen.Y) / metre) - camera.Position;
        Object.Position = camera.Position + line * (MathF.Max(seen.Z, LeastDepth) / seen.Z);
    }
}
