using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Coroutines;

namespace Skyline.Ui.Dialogue;

/// <summary>Fades a panel in, holds it and fades it out, in game time. The time also runs while its window is hidden.</summary>
public sealed class TimedPanel : Component
{
    private readonly CoroutineContainer _container = new();

    public required ElementGroup Group { get; init; }

    /// <summary>Seconds of the fade in.</summary>
    public float RevealDuration { get; init; } = 0.25f;

    /// <summary>Seconds of the fade out.</summary>
    public float HideDuration { get; init; } = 0.4f;

    /// <summary>Starts over if the panel is still showing.</summary>
    public void ShowFor(float seconds) => _container.Start(Play(seconds));

    public void Hide()
    {
        _container.Stop();
        Object.IsActive = false;
    }

    protected override void OnDestroyed() => _container.Stop();

    private IEnumerator Play(float seconds)
    {
        Group.Opacity = 0f;
        Object.IsActive = true;
        yield return CoroutineExtention.StartLerp(RevealDuration, t => Group.Opacity = t);
        yield return Wait.Seconds(seconds);
        yield return CoroutineExtention.StartLerp(HideDuration, t => Group.Opacity = 1f - t);
        Object.IsActive = false;
    }
}
