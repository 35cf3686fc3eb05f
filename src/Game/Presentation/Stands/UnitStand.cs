/*
 * Shows one hero for menus, with a camera that turns around it, a halo and a blackout material.
 * SetCharacter replaces the model and lays the one Blackout material over its renderers.
 * SetBlackoutPercent and SetNextPercent then change only that material's _Percent, at once or
 * through the Reveal coroutine.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units.Presets;
using Skyline.Utilities;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Stands;

/// <inheritdoc cref="IUnitStand"/>
public sealed class UnitStand : StandBase, IUnitStand, INeedInitialize
{
    public const string Percent = "_Percent";
    private const float AnimationDuration = 1f;

    private CoroutineContainer? _animation;

    public required SceneObject CameraRotationRoot { get; init; }

    public required SceneObject Halo { get; init; }

    /// <summary>Hidden in the progression look.</summary>
    public required IReadOnlyList<SceneObject> ElementsToDeactivate { get; init; }

    /// <summary>The stand writes into this material.</summary>
    public required Material Blackout { get; init; }

    public void Initialize()
    {
        SetLayer(Object, Runtime.Physics.Layers[StandCamera.Layer]);
        SetActive(false);
    }

    public override void SetCharacterVisibility(bool state)
    {
        base.SetCharacterVisibility(state);
        SetHaloVisibility(state);
    }

    public void SetCharacter(UnitPreset? unitPreset, Skin skin)
    {
        ResetRotation();
        // Without a preset the camera is still reset, but the old model and its blackout stay.
        if (unitPreset is null)
        {
            return;
        }

        var animator = PlaceModel(unitPreset, skin);
        // A reveal still running for the previous hero would overwrite the 1 that is set next.
        _animation?.Stop();
        Blackout.With(Percent, 1f)
            .With("_Height", unitPreset.Height)
            .With("_BottomOffsetY", Object.Position.Y + unitPreset.BottomOffsetY)
            .With("_IsInverted", unitPreset.IsInverted ? 1f : 0f);
        // Collected anew for each hero, because PlaceModel has just created a model whose
        // renderers lack the overlay.
        var renderers = new List<Renderer>();
        animator.SkinTransform!.CollectInChildren(renderers);
        renderers.ForEach(renderer => renderer.Overlays.Add(Blackout));
    }

    /// <summary>
    /// Turns add up: two calls with 30 leave the camera at 60 degrees until ResetRotation.
    /// </summary>
    public void RotateCharacter(float angle) => CameraRotationRoot.LocalRotation *= Maths.Euler(0f, angle, 0f);

    public void ResetRotation() => CameraRotationRoot.LocalRotation = Quaternion.Identity;

    public void SetHaloVisibility(bool state) => Halo.IsActive = state;

    public void SetCharacterScale(Vector3 scale) => CharacterRoot.LocalScale = scale;

    /// <summary>
    /// Lasts only until SetCharacterVisibility, which writes the same LocalPosition.
    /// </summary>
    public void SetCharacterPosition(Vector3 position) => CharacterRoot.LocalPosition = position;

    public void SetProgressionPreset(bool value)
    {
        SetHaloVisibility(!value);
        foreach (var element in ElementsToDeactivate)
        {
            element.IsActive = !value;
        }
    }

    /// <summary>
    /// Callers use 0 to 100, the material 0 to 1, so 40 is stored as 0.4.
    /// </summary>
    public void SetBlackoutPercent(float percent) => Blackout.Values.Set(Percent, percent / 100f);

    public void SetNextPercent(float nextPercentValue) => (_animation ??= new CoroutineContainer()).Start(Reveal(nextPercentValue / 100f));

    private IEnumerator Reveal(float target)
    {
        yield return Wait.RealSeconds(AnimationDuration);
        // Read after the wait, so a percent set during that second becomes the starting point.
        var start = Blackout.Values.GetFloat(Percent);
        // Counts unscaled time, so a slowed or stopped game clock doesn't hold it up. The share is
        // capped at 1 to land exactly on the target: from 0.2 to 0.6, 0.5 s gives 0.4 and 1.02 s
        // gives 0.6.
        for (var elapsed = 0f; elapsed < AnimationDuration;)
        {
            yield return null;
            elapsed += Runtime.Clock.UnscaledFrameTime;
            Blackout.Values.Set(Percent, float.Lerp(start, target, Math.Min(elapsed / AnimationDuration, 1f)));
        }
    }
}
