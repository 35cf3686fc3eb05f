using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>Plays UI clips on unscaled time.</summary>
public static class AnimationExtensions
{
    /// <summary>Plays the first clip; the callback comes two frames after its end, and never where it loops.</summary>
    public static IEnumerator PlayUnscaled(this UiAnimator animation, Action? onComplete) =>
        PlayUnscaled(animation, animation.Clips[0].Name, onComplete);

    /// <inheritdoc cref="PlayUnscaled(UiAnimator, Action?)"/>
    public static IEnumerator PlayUnscaled(this UiAnimator animation, string clipName, Action? onComplete)
    {
        var clip = animation.Find(clipName);
        animation.Play(clipName);
        // Stop the clip player's own update: only this coroutine advances the clip.
        animation.Stop();
        var progress = 0f;
        do
        {
            progress += Runtime.Current.Clock.UnscaledFrameTime;
            if (progress >= clip.Length && clip.Loops)
            {
                progress = 0f;
            }

            animation.Time = MathF.Min(progress, clip.Length);
            animation.Sample();
            yield return null;
        }
        while (progress < clip.Length);

        yield return null;
        onComplete?.Invoke();
    }
}
