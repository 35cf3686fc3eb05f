using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Shows the portrait, name and health of the defended unit, and the defence's progress in percent.</summary>
public sealed class DefendObjectMissionPopupView : PopupViewBase<DefendObjectMissionPopupViewModel>
{
    private int? _shownPercent;

    public required LocalizedCanvasTextController ProgressLabel { get; init; }

    public required LocalizedCanvasTextController UnitNameLabel { get; init; }

    public required Image Portrait { get; init; }

    public required Slider HealthSlider { get; init; }

    /// <summary>The content, which is hidden while no defence runs.</summary>
    public required SceneObject RootPopup { get; init; }

    public string ProgressLabelKey { get; set; } = "";

    public float Duration { get; set; }

    public float MaxHealth { get; set; } = 60f;

    public Sprite? UnitImage
    {
        set => Portrait.Sprite = value;
    }

    public string UnitName
    {
        set => UnitNameLabel.SetKey(value);
    }

    public float TimeLeft
    {
        set
        {
            var percent = Duration > 0f ? (int)MathF.Round(value / Duration * 100f, MidpointRounding.AwayFromZero) : 0;
            if (percent != _shownPercent || ProgressLabel.Key != ProgressLabelKey)
            {
                _shownPercent = percent;
                ProgressLabel.Parameter = percent.ToString(CultureInfo.InvariantCulture);
                ProgressLabel.SetKey(ProgressLabelKey);
            }
        }
    }

    public float Health
    {
        set => HealthSlider.Value = MaxHealth == 0f ? 1f : value / MaxHealth;
    }

    public void EnablePopup(bool isEnabled) => RootPopup.IsActive = isEnabled;
}
