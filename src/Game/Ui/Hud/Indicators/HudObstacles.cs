using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>The parts of the HUD that markers must not cover.</summary>
public sealed class HudObstacles
{
    private const float MinOpacity = 0.1f;

    /// <summary>Keys and captions stick out of their buttons.</summary>
    private const float Margin = 36f;

    private readonly List<Element> _elements = [];

    public void Add(Element element) => _elements.Add(element);

    public void Remove(Element element) => _elements.Remove(element);

    /// <summary>Adds the rectangles of all that can be seen, relative to the centre of a canvas.</summary>
    public void Collect(Canvas canvas, List<Rect> rectangles)
    {
        foreach (var element in _elements)
        {
            if (element is { Canvas: not null, Opacity: > MinOpacity })
            {
                Vector2 min = ToCanvas(element.Rect.Min), max = ToCanvas(element.Rect.Max);
                rectangles.Add(Rect.Between(min, max).Inflated(Margin));

                Vector2 ToCanvas(Vector2 point) => canvas.FromScreen(element.ToScreen(point)) - canvas.Rect.Center;
            }
        }
    }
}
