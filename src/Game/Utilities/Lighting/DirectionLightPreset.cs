using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>The sun or moon: rotation in Euler degrees, intensity and colour.</summary>
public readonly record struct DirectionLightPreset(Vector3 LightRotation, float LightIntencity, Color LightColor)
{
    public static DirectionLightPreset Lerp(in DirectionLightPreset a, in DirectionLightPreset b, float t) => new(
        Vector3.Lerp(a.LightRotation, b.LightRotation, t),
        Maths.Lerp(a.LightIntencity, b.LightIntencity, t),
        Color.Lerp(a.LightColor, b.LightColor, t));
}
