using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Draws the debug panel over everything else.</summary>
internal sealed class DebugPanelView(Runtime runtime)
{
    private const int Width = 700;
    private const int Margin = 8;
    private const int Indent = 24;
    private const int Row = ImmediateGui.RowHeight;

    private static readonly Color Background = new(12, 14, 20, 235);

    private readonly ImmediateGui _gui = new(runtime.Input);
    private readonly HashSet<DebugCategory> _unfolded = [];
    private bool _showsConsole;
    private float _scroll;

    public void Draw(DebugPanel panel)
    {
        var size = runtime.Ui.ScreenSize;
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        DrawLines(panel);
        if (panel.IsVisible)
        {
            Raylib.DrawRectangle(0, 0, Width + 2 * Margin, (int)size.Y, Background);
            DrawTabs(panel);
            DrawContent(panel, new Rectangle(Margin, Margin + Row + Margin, Width, size.Y - 3 * Row - 2 * Margin));
        }

        DrawFooter(panel, new Rectangle(Margin, size.Y - 2 * Row, size.X, 2 * Row));
        ImmediateGui.End();
        Rlgl.EnableBackfaceCulling();
    }

    private void DrawTabs(DebugPanel panel)
    {
        _gui.Begin(new Rectangle(Margin, Margin, Width, Row));
        if (_gui.Button("Options", _showsConsole ? null : Color.Yellow))
        {
            _showsConsole = false;
            _scroll = 0f;
        }

        if (_gui.Button("Console", _showsConsole ? Color.Yellow : null))
        {
            _showsConsole = true;
            _scroll = 0f;
        }

        panel.IsVisible = !_gui.Button("Close");
    }

    private void DrawContent(DebugPanel panel, Rectangle area)
    {
        _gui.Begin(area, _scroll);
        if (_showsConsole)
        {
            panel.Console.UnreadError = null;
            foreach (var (level, message) in panel.Console.Entries.Reverse())
            {
                _gui.Paragraph(message, level switch { LogLevel.Error => Color.Red, LogLevel.Warning => Color.Yellow, _ => Color.White });
            }
        }
        else
        {
            DrawOptions(panel);
        }

        var overflow = _gui.Cursor.Y + _scroll - area.Y - area.Height;
        _scroll = Math.Clamp(_scroll - runtime.Input.Wheel.Y * 3 * Row, 0f, Math.Max(overflow, 0f));
    }

    private void DrawOptions(DebugPanel panel)
    {
        var editor = new DebugOptionEditor(_gui);
        foreach (var category in panel.Categories)
        {
            var isUnfolded = _unfolded.Contains(category.Key);
            if (_gui.Button($"{(isUnfolded ? '-' : '+')} {category.Key.Title}", Color.SkyBlue) && !_unfolded.Remove(category.Key))
            {
                _unfolded.Add(category.Key);
            }

            foreach (var option in isUnfolded ? category : Enumerable.Empty<DebugOption>())
            {
                _gui.NewRow(Indent);
                editor.Draw(option);
            }

            _gui.NewRow();
        }
    }

    private void DrawFooter(DebugPanel panel, Rectangle area)
    {
        _gui.Begin(area);
        _gui.Label(panel.OverlayText ?? "");
        _gui.NewRow();
        if (panel is { IsTriggerEnabled: true, IsVisible: false })
        {
            panel.IsVisible = _gui.Button("F1");
        }

        if (panel.Console.UnreadError is { } error && (panel.IsVisible || panel.IsErrorNotificationEnabled))
        {
            _gui.Label(error.Split('\n')[0], Color.Red);
        }
    }

    private void DrawLines(DebugPanel panel)
    {
        var camera = runtime.Cameras.Output;
        var (toClipSpace, half) = (camera.View * camera.Projection, runtime.Ui.ScreenSize / 2f);
        foreach (var (from, to, color, _) in panel.Lines)
        {
            if (Project(from) is { } start && Project(to) is { } end)
            {
                Raylib.DrawLineEx(start, end, 2f, new Color(color.R, color.G, color.B, color.A));
            }
        }

        Vector2? Project(Vector3 point) => Vector4.Transform(point, toClipSpace) is { W: > 0.1f } clip
            ? half + half * new Vector2(clip.X, -clip.Y) / clip.W
            : null;
    }
}
