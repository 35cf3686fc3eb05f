using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>A skill's icon in its active or disabled state.</summary>
public sealed class AvaliableButtonContoller
{
    /// <summary>Shown only while active.</summary>
    public SceneObject? Panel { get; init; }

    /// <summary>The icon.</summary>
    public Image? Backrgound { get; init; }

    public Color ActiveBackrgoundColor { get; init; } = Color.White;

    public Color DisabledBackrgoundColor { get; init; }

    /// <summary>Played on becoming active.</summary>
    public UiAnimator? IsActiveAnimation { get; init; }

    public bool IsActive
    {
        set
        {
            Panel?.IsActive = value;
            Backrgound?.Color = value ? ActiveBackrgoundColor : DisabledBackrgoundColor;
            if (value && IsActiveAnimation is { IsRunning: true })
            {
                IsActiveAnimation.Play();
            }
        }
    }
}
