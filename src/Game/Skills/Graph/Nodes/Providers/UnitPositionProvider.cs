/*
 * Finds the bone once, at construction, and reads its position anew at each call.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Providers;

/// <summary>Follows one bone of a unit.</summary>
public sealed class UnitPositionProvider(IUnit unit, HumanBone bone) : IPositionProvider
{
    /// <summary>
    /// A missing bone fails here, not at a later read.
    /// </summary>
    private readonly SceneObject _bone = unit.Animator.GetBone(bone) ?? throw new ArgumentException($"{unit} has no bone {bone}.");

    public Vector3 Position => _bone.Position;
}
