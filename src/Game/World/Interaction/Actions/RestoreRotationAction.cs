/*
 * Records the object's rotation in OnInitialize, which runs once, and has Turning bring it back
 * over the given duration. A unit passed to Initialize replaces the constructor's object before
 * the rotation is read.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Turns an object back to the rotation that it had when its holder was made.</summary>
public sealed class RestoreRotationAction(float duration, SceneObject? rotatedObject = null) : InitializedAction
{
    private SceneObject? _rotatedObject = rotatedObject;
    private Quaternion _cacheRotation;

    /// <summary>
    /// The token is not passed on, so cancelling does not stop the turn halfway.
    /// </summary>
    public override Task Invoke(CancellationToken token) => Turning.Turn(_rotatedObject!, _cacheRotation, duration);

    protected override void InitializeUnit(IUnit unit) => _rotatedObject = unit.Body.Transform;

    protected override void OnInitialize(Container container) => _cacheRotation = AssertUtils.Required(_rotatedObject).Rotation;
}
