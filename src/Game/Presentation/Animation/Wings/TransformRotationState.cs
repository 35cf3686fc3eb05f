/*
 * Keeps one rotation for a bone and can turn that bone, so that one pose may move the bones while
 * others only supply rotations.
 */
using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation.Wings;

/// <inheritdoc cref="ITransformRotationState"/>
public sealed class TransformRotationState(SceneObject transform) : ITransformRotationState
{
    public Quaternion LocalRotation { get; set; } = Quaternion.Identity;

    /// <summary>
    /// Changes the bone but not LocalRotation, and a t of 1.4 counts as 1.
    /// </summary>
    public void Lerp(ITransformRotationState from, ITransformRotationState to, float t) =>
        transform.LocalRotation = Quaternion.Lerp(from.LocalRotation, to.LocalRotation, Math.Clamp(t, 0f, 1f));

    public void Save() => LocalRotation = transform.LocalRotation;
}
