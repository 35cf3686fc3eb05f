using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;

namespace Skyline.Content.Ui.Kit;

/// <summary>Starts its object's first clip whenever the object is shown.</summary>
public sealed class AutoPlay : Component
{
    /// <summary>Gives an element a clip that plays by itself, with the sounds that its events name.</summary>
    public static UiAnimator Add(Element element, UiClip clip)
    {
        var animator = element.Object.Add<UiAnimator>().With(clip);
        element.Object.Add<ClipSounds>();
        element.Object.Add<AutoPlay>();
        return animator;
    }

    protected override void OnEnabled() => Object.Require<UiAnimator>().Play();
}
