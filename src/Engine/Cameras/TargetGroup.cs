using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>Several objects that a camera shows together; it carries its own object to their middle.</summary>
public sealed class TargetGroup : Component
{
    /// <summary>One of the shown objects: how much it counts for the middle, and how much room it takes.</summary>
    public readonly record struct Member(SceneObject Object, float Weight, float Radius);

    public List<Member> Members { get; } = [];

    /// <summary>The radius of the ball around the middle that holds all members.</summary>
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
