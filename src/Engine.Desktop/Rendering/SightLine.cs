using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The line from the camera to its subject.</summary>
internal readonly record struct SightLine(Vector3 Eye, Vector3 Subject)
{
    /// <summary>How far a person reaches, with a weapon in the hand.</summary>
    private const float ArmsLength = 2f;

    /// <summary>A person whose middle is this near to the lens fills much of the picture.</summary>
    private const float LensReach = 3.2f;

    private const float LeastOpacity = 0.2f;

    /// <param name="middle">Of a person, or of what he holds.</param>
    /// <param name="trail">How far before the subject a thing still belongs to it.</param>
    public Cover CoverBy(Vector3 middle, float trail)
    {
        var (way, line) = ((middle - Eye).Flat(), (Subject - Eye).Flat());
        var direction = line.Normalized();
        var (ahead, length) = (Vector3.Dot(way, direction), line.Length());
        if (trail > 0f && ahead > length - trail)
        {
            return Cover.None;
        }

        var aside = Vector3.Distance(way, direction * Math.Clamp(ahead, 0f, length));
        var filling = Math.Clamp(LensReach - Vector3.Distance(middle, Eye), 0f, 1f) * Math.Clamp(length - ahead, 0f, 1f);
        return new Cover(
            MathF.Max(Math.Clamp(ArmsLength - aside, 0f, 1f), filling), Maths.Lerp(1f, LeastOpacity, filling));
    }
}
