using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>Several objects framed together; moves its own object to their weighted centre.</summary>
public sealed class TargetGroup : Component
{
    /// <summary>A member with its weight for the centre and its bounding radius.</summary>
    public readonly record struct Member(SceneObject Object, float Weight, float Radius);

    public List<Member> Members { get; } = [];

    /// <summary>Radius of the sphere that encloses all members.</summary>
    public float Radius { get; private set; }

    internal void Update()
    {
        var (sum, weight) = (Vector3.Zero, 0f);
        foreach (var member in Members)
        {
            if (member.Object.Exists())
            {
                sum += member.Object.Position * member.Weight;
                weight += member.Weight;
            }
        }

        if (weight <= 0f)
        {
            return;
        }

        var middle = sum / weight;
        Radius = 0f;
        foreach (var member in Members)
        {
            if (member.Object.Exists())
            {
                Radius = MathF.Max(Radius, Vector3.Distance(member.Object.Position, middle) + member.Radius);
            }
        }

        Object.Position = middle;
    }
}
