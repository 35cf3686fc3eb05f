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

    /// <summary>How far ahead a direction is checked against the mesh.</summary>
    private const float ProbeLength = 0.4f;

    /// <summary>By how much of its length a probe may be deflected for the way to count as free.</summary>
    private const float MostDeflection = 0.85f;

    /// <summary>The agent being passed. The side is kept until it is blocked, or the walker would dither between the two.</summary>
    private AvoidanceAgent? _passing;
    private float _passingSide;

    public float Radius { get; set; } = NavMesh.AgentRadius;

    /// <summary>Others ignore an agent that ignores them, or it would push them along instead of getting past.</summary>
    protected virtual bool IsSqueezing => false;

    /// <summary>Bends a horizontal unit direction around agents and along the mesh's edges; the distance is that to the goal.</summary>
    public Vector3 Steer(Vector3 direction, float distance)
    {
        if (direction.IsZero())
        {
            return direction;
        }

        var blocker = FindBlocker(direction, MathF.Min(distance, LookAhead));
        var steered = blocker is null ? direction : PassBy(blocker, direction);
        _passing = blocker;

        // Sliding along an edge at full speed, instead of pressing against it.
        var reachable = Probe(steered * MathF.Min(distance, ProbeLength));
        return reachable.Length() > ProbeLength * 0.1f ? reachable.Normalized() : steered;
    }

    /// <summary>This agent's half of the horizontal offset that parts it from all that it overlaps.</summary>
    public Vector3 GetSeparation()
    {
        var position = Object.Position;
        var separation = Vector3.Zero;
        foreach (var other in Runtime.Navigation.Agents)
        {
            if (TryGetOffset(position, other, out var offset) && Radius + other.Radius - offset.Length() is > 0f and var depth)
            {
                var toOther = offset.IsZero() ? Maths.Right * Math.Sign(other.Object.Id - Object.Id) : offset.Normalized();
                separation -= toOther * (depth * 0.5f);
            }
        }

        return separation;
    }

    protected override void OnEnabled() => Runtime.Navigation.Agents.Add(this);

    protected override void OnDisabled() => Runtime.Navigation.Agents.Remove(this);

    private float ClearanceTo(AvoidanceAgent other) => Radius + other.Radius + PassingGap;

    private AvoidanceAgent? FindBlocker(Vector3 direction, float distance)
    {
        var position = Object.Position;
        AvoidanceAgent? blocker = null;
        foreach (var other in Runtime.Navigation.Agents)
        {
            if (TryGetOffset(position, other, out var offset)
                && Vector3.Dot(offset, direction) is > 0f and var ahead
                && ahead < distance
                && MathF.Abs(Vector3.Cross(direction, offset).Y) < ClearanceTo(other))
            {
                blocker = other;
                distance = ahead;
            }
        }

        return blocker;
    }

    /// <summary>A tangent to the other's circle; the given direction if the mesh leaves room on neither side.</summary>
    private Vector3 PassBy(AvoidanceAgent other, Vector3 direction)
    {
        var offset = (other.Object.Position - Object.Position).Flat();
        if (other != _passing)
        {
            // Two that meet head-on both keep to the right.
            _passing = other;
            _passingSide = Vector3.Cross(direction, offset).Y > 0.01f ? -1f : 1f;
        }

        var angle = MathF.Asin(MathF.Min(ClearanceTo(other) / offset.Length(), 1f));
        for (var attempt = 0; attempt < 2; attempt++, _passingSide = -_passingSide)
        {
            var tangent = Vector3.Transform(offset.Normalized(), Quaternion.CreateFromAxisAngle(Maths.Up, angle * _passingSide));

            // Side by side one tangent leads back, and two that took it would walk off together.
            if (Vector3.Dot(tangent, direction) < 0f)
            {
                continue;
            }

            // Between the other and a corner of the mesh, the way leads along the corner.
            var reachable = Probe(tangent * ProbeLength);
            if (Vector3.Distance(reachable, tangent * ProbeLength) < ProbeLength * MostDeflection && Vector3.Dot(reachable, tangent) > 0f)
            {
                return reachable.Normalized();
            }
        }

        return direction;
    }

    /// <summary>A horizontal offset, shortened or deflected so that it ends on the mesh.</summary>
    private Vector3 Probe(Vector3 offset)
    {
        Runtime.Navigation.TryFindNearest(Object.Position + offset, NavMesh.AgentHeight * 0.5f, NavAreas.All, out var end);
        return (end - Object.Position).Flat();
    }

    private bool TryGetOffset(Vector3 position, AvoidanceAgent other, out Vector3 offset)
    {
        var difference = other.Object.Position - position;
        offset = difference.Flat();
        return other != this && !other.IsSqueezing && MathF.Abs(difference.Y) < NavMesh.AgentHeight * 0.5f;
    }
}
