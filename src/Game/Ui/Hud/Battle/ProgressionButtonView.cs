using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Battle;

/// <summary>Shows the district's icon, and draws attention to it while a reward can be collected.</summary>
public sealed class ProgressionButtonView : ComponentViewBase<ProgressionButtonViewModel>
{
    private TweenSequence? _punchSequence;

    public required ProgressionButtonAnimation ButtonAnimation { get; init; }

    /// <summary>The plain and the coloured icon.</summary>
    public required IReadOnlyList<Image> Icons { get; init; }

    public required Image Glow { get; init; }

    public Sprite? IconImage
    {
        set
        {
            foreach (var icon in Icons)
            {
                icon.Sprite = value;
            }
        }
    }

    public Sprite? GlowImage
    {
        set => Glow.Sprite = value;
    }

    public bool IsShown
    {
        set => Object.IsActive = value;
    }

    public bool IsHighlighted
    {
        set => SetPunchAnimation(value);
    }

    private void SetPunchAnimation(bool isHighlighted)
    {
        if (isHighlighted && _punchSequence is null)
        {
            _punchSequence = ButtonAnimation.StartFirstAnimation();
            return;
        }

        _punchSequence?.Kill();
        _punchSequence = null;
        ButtonAnimation.Reset();
    }
}
