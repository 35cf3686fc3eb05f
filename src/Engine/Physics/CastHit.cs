using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>The result of a raycast or shape cast.</summary>
public readonly record struct CastHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;
}
