using System.Numerics;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>Keeps a text at the top of the screen, above the fighters and their warnings, but under a timer or whatever else is there.</summary>
internal sealed class TopPlace(Element text, MarkerRoom room) : Component
{
    private const float Margin = 36f;

    protected override void OnAfterCameras()
    {
        if (text.Canvas is { Size: var screen })
        {
            text.AnchoredPosition = new Vector2(0f, -room.FindTop(text, Margin, screen));
        }
    }
}
