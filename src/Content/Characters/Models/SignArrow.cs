using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Models;

/// <summary>Points from a danger sign to its attacker: small while he is in the picture, large while he is out of it.</summary>
internal sealed class SignArrow(SceneObject avatar, WorldSprite sign, WorldSprite arrow)
{
    private const int TextureSize = 64;

    /// <summary>From the sign's middle to the arrow's, in metres at the sign's full size.</summary>
    private const float Distance = 0.58f;

    private const float ShortDistance = 0.46f;

    /// <summary>Of the arrow to an attacker in the picture.</summary>
    private const float SmallSize = 0.8f;

    /// <summary>Who is behind the camera counts as so many metres before it, far out on his side.</summary>
    private const float LeastDepth = 0.5f;

    private static readonly Vector3 Middle = Maths.Up;

    public void Hide() => arrow.IsVisible = false;

    /// <summary>Call it once the sign has its place.</summary>
    public void Update(Camera camera)
    {
        var attacker = avatar.Position + Middle;
        arrow.IsVisible = sign is { IsVisible: true, IsEnabled: true };
        if (arrow.IsVisible)
        {
            var (body, place) = (ToView(attacker), ToView(sign.Object.Position));
            var way = body.AsVector2() * (place.Z / MathF.Max(body.Z, LeastDepth)) - place.AsVector2();
            var rotation = camera.Rotation * Maths.Euler(0f, 0f, -MathF.Atan2(way.X, way.Y) * Maths.RadiansToDegrees);
            var (distance, size) = camera.Shows(attacker) ? (ShortDistance, SmallSize) : (Distance, 1f);
            var offset = Vector3.Transform(Maths.Up, rotation) * (distance * sign.Object.LocalScale.X);
            arrow.Object.SetPositionAndRotation(sign.Object.Position + offset, rotation);
            (arrow.Object.LocalScale, arrow.Tint) = (sign.Object.LocalScale * size, sign.Tint);
        }

        Vector3 ToView(Vector3 point) => Vector3.Transform(point - camera.Position, Quaternion.Conjugate(camera.Rotation));
    }

    /// <summary>White, so that it can be tinted, with an ink outline like the sign's.</summary>
    public static Texture Paint()
    {
        var texture = new Texture("Danger arrow", TextureSize, TextureSize);
        for (var y = 0; y < TextureSize; y++)
        {
            for (var x = 0; x < TextureSize; x++)
            {
                // Its long tip is at the top, and a notch below, so that it can't be taken for a triangle that points elsewhere.
                var (aside, down) = (MathF.Abs((x + 0.5f) / TextureSize - 0.5f), (y + 0.5f) / TextureSize);
                var edge = MathF.Min((down * 0.42f - aside) * 0.92f, (0.74f + 0.45f * aside - down) * 0.9f);
                texture[x, y] = edge < 0f ? Color.Clear : edge < 0.09f ? DangerSign.Ink : Color.White;
            }
        }

        return texture;
    }
}
