using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Navigation;

/// <summary>A walker that others steer around. It doesn't move by itself: its owner asks it for steering and separation.</summary>
public class AvoidanceAgent : Component
{
    /// <summary>How far ahead other agents are noticed, in metres.</summary>
    private const float LookAhead = 2.5f;

    /// <summary>The gap kept when passing another agent.</summary>
    private const float PassingGap = 0.2f;

    public float Radius { get; set; } = NavMesh.AgentRadius;

    /// <summary>Bends a horizontal unit direction around the first agent that stands in the way within a distance.</summary>
    public Vector3 Steer(Vector3 direction, float distance)
    {
        var position = Object.Position;
        var nearest = MathF.Min(distance, LookAhead);
        var steered = direction;
        foreach (var other in Runtime.Navigation.Agents)
        {
            if (!TryGetOffset(position, other, out var offset))
            {
                continue;
            }

            var clearance = Radius + other.Radius + PassingGap;
            var (ahead, toRight) = (Vector3.Dot(offset, direction), Vector3.Cross(direction, offset).Y);
            if (ahead > 0f && ahead < nearest && MathF.Abs(toRight) < clearance)
            {
                // The tangent to the other's circle; two that meet head-on both keep to the right.
                var angle = MathF.Asin(MathF.Min(clearance / offset.Length(), 1f));
                var rotation = Quaternion.CreateFromAxisAngle(Maths.Up, toRight > 0.01f ? -angle : angle);
                steered = Vector3.Transform(offset.Normalized(), rotation);
                nearest = ahead;
            }
        }

        return steered;
    }

    /// <summary>The horizontal offset that would take this agent out of all others that it overlaps.</summary>
    public Vector3 GetSeparation()
    {
        var position = Object.Position;
        var separation = Vector3.Zero;
        foreach (var other in Runtime.Navigation.Agents)
        {
            if (TryGetOffset(position, other, out var offset) && Radius + other.Radius - offset.Length() is > 0f and var depth)
            {
                var toOther = offset.IsZero() ? Maths.Right * Math.Sign(other.Object.Id - Object.Id) : offset.Normalized();
                separation -= toOther * depth;
            }
        }

        return separation;
    }

    protected override void OnEnabled() => Runtime.Navigation.Agents.Add(this);

    protected override void OnDisabled() => Runtime.Navigation.Agents.Remove(this);

    private bool TryGetOffset(Vector3 position, AvoidanceAgent other, out Vector3 offset)
    {
        var difference = other.Object.Position - position;
        offset = difference.Flat();
        return other != this && MathF.Abs(difference.Y) < NavMesh.AgentHeight * 0.5f;
    }
}
