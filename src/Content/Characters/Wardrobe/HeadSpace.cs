using System.Numerics;
using Skyline.Engine.Animation;

namespace Skyline.Content.Characters.Wardrobe;

/// <summary>Head coordinates in reference metres: the chin is near -0.03, the eyes at 0.08, the crown at 0.20.</summary>
internal readonly struct HeadSpace(Skeleton skeleton)
{
    private readonly Vector3 _origin = skeleton[HumanBone.Head];

    public float Size { get; } = (skeleton.Proportions.Height - skeleton[HumanBone.Head].Y) / 0.2f;

    public Vector3 At(float x, float y, float z) => _origin + new Vector3(x, y, z) * Size;

    public Vector3 Local(Vector3 point) => (point - _origin) / Size;
}
