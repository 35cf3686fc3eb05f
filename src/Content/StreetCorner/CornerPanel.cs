using System.Numerics;
using Skyline.Content.Phrases;
using Skyline.Content.Windows;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Engine.Windows.Elements;

namespace Skyline.Content.StreetCorner;

/// <summary>Shows the frame rate as a number and a gauge.</summary>
internal sealed class CornerPanel : Component
{
    private const float Most = 60f;
    private const float Interval = 0.5f;

    private Slider _gauge = null!;
    private Label _number = null!;
    private double _since;
    private int _frames;

    public static SceneObject Make()
    {
        var root = new SceneObject("Corner panel");
        var canvas = root.Add<Canvas>();
        var kit = new WindowKit(PhraseBook.Load(), new WindowIcons());
        var panel = root.Add(new CornerPanel());
        var name = kit.Text(canvas, "Name", TextRole.Title, "SKYLINE SQUAD");
        name.Element.Pin(Spot.TopLeft, 48f, 36f, 700f, 70f);
        panel._gauge = kit.Meter(canvas, "Gauge", Palette.Teal, Palette.TealDeep);
        panel._gauge.Max = Most;
        panel._gauge.Element.Pin(Spot.TopLeft, 52f, 116f, 320f, 26f);
        panel._number = kit.Text(canvas, "Number", TextRole.Number);
        panel._number.Element.Pin(Spot.TopLeft, 390f, 106f, 160f, 46f);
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

        var rate = _frames / (float)(now - _since);
        (_since, _frames) = (now, 0);
        _gauge.Value = rate;
        _number.Text = $"{rate:F0}";
    }
}
