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

    /// <summary>The part of the way to the subject within which an awning or a kiosk fills much of the picture.</summary>
    private const float PropReach = 0.6f;

    /// <summary>Metres above the subject from which a prop stands before more than the ground.</summary>
    private const float PropHeight = 0.5f;

    /// <summary>Statues, entrances and whatever is larger stay solid.</summary>
    private const float LargestProp = 3.3f;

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

    /// <summary>How far a prop opens whole because it is large before the lens, where a part of it would still fill the picture.</summary>
    /// <param name="distance">From the lens to the nearest part of it.</param>
    public float OpeningOf(in Bounds prop, float distance) => prop.Radius < LargestProp && prop.Max.Y > Subject.Y + PropHeight
        ? Math.Clamp(2f * (PropReach * Vector3.Distance(Eye, Subject) - distance), 0f, 1f)
        : 0f;
}
