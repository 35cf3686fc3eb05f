using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Controls;
using Skyline.Utilities.Scenes;

namespace Skyline.Utilities.UiAnimations;

/// <summary>The press animation shared by all buttons. The animations run on this object, so they outlast a hidden button.</summary>
public sealed class UiSettings : Singletone<UiSettings>
{
    /// <summary>Maps the elapsed fraction of the press animation to its progress.</summary>
    public required Curve TouchImageLerp { get; init; }

    /// <summary>The same for the release animation.</summary>
    public required Curve TouchUpImageLerp { get; init; }

    /// <summary>Added to an image's scale while it is pressed.</summary>
    public required Vector3 ScaleDlt { get; init; }

    /// <summary>In real seconds.</summary>
    public required float TouchAnimationDuration { get; init; }

    /// <summary>In real seconds.</summary>
    public required float TouchUpAnimationDuration { get; init; }

    /// <summary>Adds the press animation to every button on or below this object that has none.</summary>
    public void AddScaleEffectOnButtons()
    {
        var buttons = new List<Button>();
        Object.CollectInChildren(buttons, includeInactive: true);
        foreach (var button in buttons.Where(static button => button.Object.Get<AnimatedImage>() is null))
        {
            button.Object.Add(new AnimatedImage { Target = button.Object });
        }
    }
}
