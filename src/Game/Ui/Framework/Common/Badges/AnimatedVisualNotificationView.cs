/*
 * Plays a clip on the inherited badge while its count is at least one. Count updates start or stop
 * the clip, and enabling rewinds it and resets the rotation, so a clip stopped midway leaves no
 * tilt.
 */
using System.Numerics;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Ui.Framework.Common.Badges;

/// <summary>A badge that moves to draw the eye.</summary>
public sealed class AnimatedVisualNotificationView : VisualNotificationKeyView
{
    public required UiAnimator Animation { get; init; }

    protected override void OnValueUpdate(int count)
    {
        base.OnValueUpdate(count);
        if (count < 1)
        {
            Animation.Stop();
        }
        else if (IsRunning)
        {
            Animation.Play();
        }
    }

    protected override void OnEnabled()
    {
        Animation.Rewind();
        Animation.Object.LocalRotation = Quaternion.Identity;
        if (Total > 0)
        {
            Animation.Play();
        }
    }
}
