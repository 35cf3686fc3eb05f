/*
 * Picks a model for the running platform during OnPrepare, puts a copy of it in the original's
 * place and keeps its animator. The inherited Rebind then moves the track from the original
 * animator to that one.
 */
using System.Runtime.InteropServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units.Creation;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>The model that stands in on one platform.</summary>
public sealed record PlatformDependantAnimatorConfig(OSPlatform Platform, ITemplate ObjectToReplace);

/// <summary>Replaces an animated model of the template on the platforms that have one of their own.</summary>
public sealed class PlatformDependantAnimatorRebinder : AbstractCutsceneRebinder
{
    /// <summary>
    /// Null when no config matches the platform.
    /// </summary>
    private Animator? _replacement;

    public required Animator CutsceneAnimator { get; init; }

    public IReadOnlyList<PlatformDependantAnimatorConfig> Configs { get; init; } = [];

    /// <summary>
    /// A null key makes the rebind utility leave the tracks alone, so the original model keeps its
    /// part.
    /// </summary>
    protected override object? KeyObject => _replacement is null ? null : CutsceneAnimator;

    protected override object? TargetObject => _replacement;

    protected override void OnPrepare(Container container)
    {
        // The first match wins, so the order of Configs matters if two name the same platform.
        if (Configs.FirstOrDefault(static config => RuntimeInformation.IsOSPlatform(config.Platform)) is not { } config)
        {
            return;
        }

        var original = CutsceneAnimator.Object;
        var copy = container.Resolve<IGameObjectFactory>().Instantiate(config.ObjectToReplace, injectDependencies: true);
        // The parent is set first, so that the local scale copied below counts against the same
        // parent.
        copy.SetParent(original.Parent);
        copy.SetPositionAndRotation(original.Position, original.Rotation);
        copy.LocalScale = original.LocalScale;
        copy.IsActive = true;
        original.IsActive = false;
        _replacement = CutsceneRebindUtility.GetObjectAnimator(copy);
    }
}
