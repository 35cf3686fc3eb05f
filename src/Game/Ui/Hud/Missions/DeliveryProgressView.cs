using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Counters;

namespace Skyline.Ui.Hud.Missions;

/// <summary>A pip for each task of a phase and a "done/total" label.</summary>
public sealed class DeliveryProgressView : PopupViewBase<DeliveryProgressViewModel>
{
    public required PulsingLabel DeliveryProgressLabel { get; init; }

    public required ElementGroup CanvasGroup { get; init; }

    public required PipRow Pips { get; init; }

    public bool CanShow { get; set; }

    public int MaxItemsCount
    {
        set
        {
            if (CanShow)
            {
                Pips.SetCount(value);
            }
        }
    }

    public int CurrentItemIndex
    {
        set
        {
            if (!CanShow)
            {
                return;
            }

            CanvasGroup.Opacity = 1f;
            var text = $"{value}/{ViewModel.MaxItemsCount.Value}";
            if (value > 0)
            {
                Pips.Light(value - 1);
                DeliveryProgressLabel.Pulse(text);
            }
            else
            {
                DeliveryProgressLabel.Label.Text = text;
            }
        }
    }

    public void Clear()
    {
        Pips.HideAllItems();
        CanvasGroup.Opacity = 0f;
    }

    protected override void OnCreated() => Clear();
}
