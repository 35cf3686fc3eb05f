/*
 * Counts frames and about twice a second turns the count into a rate shown on a bar and as a
 * number. Make builds the canvas, title, bar and label and hands the last two to the panel, whose
 * OnFrame then updates them.
 */
using Skyline.Content.Configuration;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Shows the frame rate as a number and a gauge.</summary>
internal sealed class FrameRatePanel : Component
{
    private const float MaxFrameRate = 60f;
    private const float Interval = 0.5f;

    /// <summary>
    /// Make fills both controls after constructing the panel; OnFrame uses them unchecked, so a
    /// panel built any other way would fail at its first update.
    /// </summary>
    private Slider _gauge = null!;
    private Label _number = null!;
    private double _since;
    private int _frames;

    public static SceneObject Make()
    {
        var root = new SceneObject("Corner panel");
        var canvas = root.Add<Canvas>();
        var kit = new UiKit(PhraseBook.Load(), new UiIcons());
        var panel = root.Add(new FrameRatePanel());
        var name = kit.Text(canvas, "Name", TextRole.Title, "SKYLINE SQUAD");
        name.Element.Pin(AnchorPoint.TopLeft, 48f, 36f, 700f, 70f);
        panel._gauge = kit.ProgressBar(canvas, "Gauge", Palette.Teal, Palette.TealDeep);
        panel._gauge.Max = MaxFrameRate;
        panel._gauge.Element.Pin(AnchorPoint.TopLeft, 52f, 116f, 320f, 26f);
        panel._number = kit.Text(canvas, "Number", TextRole.Number);
        panel._number.Element.Pin(AnchorPoint.TopLeft, 390f, 106f, 160f, 46f);
        return root;
    }

    protected override void OnFrame()
    {
        _frames++;
        var now = Runtime.Clock.RealTime;
        if (now - _since < Interval)
        {
            return;
        }

        // Dividing by the real elapsed time, not by Interval, keeps the average right when a
        // window overruns: 31 frames in 0.52 s give 59.6, shown as 60.
        var rate = _frames / (float)(now - _since);
        _since = now;
        _frames = 0;
        _gauge.Value = rate;
        _number.Text = $"{rate:F0}";
    }
}
